/*
 * Numbers the jobs in groups of hundreds: crops at 100, animals at 200, processing and cooking at
 * 500, guests at 600; waiting stands apart at 900.
 */
namespace Game;

/// <summary>What a job of the staff is for.</summary>
public enum QVStaffTaskType
{
    None = 0, WaterFieldOrOrchard = 100, PlantSeedOrSapling = 101, HarvestFieldOrOrchard = 102, DigUpWitheredFieldOrOrchard = 103,
    FeedCage = 200, PlaceBabyAnimal = 201, ProduceLivestockProduct = 202, Fishing = 300, HaulToSilo = 400,
    RunProcessingQueue = 500, CollectProcessingOutputToSilo = 501, RunCookingQueue = 502, CollectCookingOutputToServingStation = 503,
    CheckoutCustomer = 600, ServeOrderToMenuServeTable = 601, CleanCustomerTable = 602, WaitAtReadyPoint = 900,
}
