// One run per process: its services are static.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
