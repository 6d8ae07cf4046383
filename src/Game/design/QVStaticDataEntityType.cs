namespace Game;

/// <summary>The design of a family of things: one record each.</summary>
public sealed class QVStaticDataEntityType : QVStaticDataBase
{
    public sealed class QVEntityDataInfo
    {
        public QVEntityTypeContainer EntityType { get; set; }
        public QVUnlockCondition? UnlockCondition { get; set; }
        public QVPriceCondition? PriceCondition { get; set; }
        public bool IsResellable { get; set; }
        public bool IsRotatable { get; set; }
        /// <summary>The most that may be ordered; 0 is without limit.</summary>
        public int MaximumCountInCity { get; set; }
        /// <summary>What takes it in: a crop its field, produce the silo.</summary>
        public QVEntityTypeContainer CanBeAcceptedIn { get; set; }
        public QVInteractableType.QVType DeliveryBoxType { get; set; }
        /// <summary>Seconds from ordering to delivery.</summary>
        public float DeliveryDuration { get; set; } = 5;

        // Growing: world seconds, feed a second, and what a harvest gives.
        public float GrowingDurationInWorldTime { get; set; }
        public float FeedConsumptionRateInWorldTime { get; set; }
        public QVFarmProduceType.QVType FarmProduceTypeOnHarvest { get; set; }
        public int FarmProduceCountOnHarvest { get; set; } = 1;
        /// <summary>0 or less is without limit.</summary>
        public int MaximumHarvestCount { get; set; } = -1;
        /// <summary>After the last harvest it withers and must be dug up; otherwise it is gone.</summary>
        public bool CanBeWitheredOnMaxHarvest { get; set; }
        public QVFarmProduceType.QVType FarmProduceTypeOnSlaughter { get; set; }
        public int FarmProduceCountOnSlaughter { get; set; } = 1;

        // Making: only processed goods have a recipe, only machines have slots.
        public List<QVDataTypeIngredientType> ProcessingIngredients { get; set; } = [];
        public QVEntityTypeContainer ProcessingWorkAt { get; set; }
        public float ProcessingDuration { get; set; } = 10;
        /// <summary>Slots of a new machine; less than 0 is without limit.</summary>
        public int DefaultProcessingQueueCount { get; set; } = -1;
        public QVPriceCondition? ProcessingQueuePricePerOne { get; set; }

        // Fields: how much water or feed they hold and what speeds them up.
        public float MaxFeedAmountSpace { get; set; }
        public QVFertilizerType.QVType AcceptableFetilizerType { get; set; }
    }

    public List<QVEntityDataInfo?> _allEntityInfo { get; set; } = [];
}
