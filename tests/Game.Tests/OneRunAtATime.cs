// One run per process: its services are static. Only tests that name a collection of their own run beside the others.
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]
