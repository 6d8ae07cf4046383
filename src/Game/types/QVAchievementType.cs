/*
 * Lists the kinds of achievements as an enum with fixed numbers, inside a static class that adds
 * no behaviour.
 */
namespace Game;

/// <summary>The kinds of achievements; the numbers are saved.</summary>
public static class QVAchievementType
{
    public enum QVType
    {
        /// <summary>
        /// Members may change places here, but a number must stay with its kind and must not be
        /// given to another: progress saved under 2001 would then be read as something else than
        /// StoreLevel. Zero is kept for None, the value of an unset field.
        /// </summary>
        None = 0, StartUpBeginner = 1001, StoreLevel = 2001, ServeCustomers = 2002, EarnMoney = 2003, BusinessDays = 204, OpenFarmZone = 2101,
        InstallFarmFieldCrop = 2111, InstallFarmFieldFruits = 2121, InstallFarmFieldAnimal = 2131, HarvestCrops = 2201, HarvestFruits = 2211,
        ProduceEggs = 2221, ProduceMilk = 2231, HarvestAnimalMeat = 2241, FishCatch = 2251, WateringOnFarmField = 2301, FeedingOnFarmField = 2311,
        DigUpWitheredCrop = 2321, InstallSprinkler = 2401, InstallSilo = 2501, ProduceFlour = 2601, ProduceCheese = 2611, ProduceSausage = 2621,
        ProduceCoffeeBeans = 2631, ExpandStore = 2701, InstallFarmProcessingUnit = 2801, InstallCooker = 2811, InstallServingStation = 2821,
        InstallTables = 2831, CleanTables = 2901, Staff_TeamBuilder = 3001, Staff_HireFarmTeam = 3011, Staff_HireKitchenTeam = 3021,
        Staff_HireHallTeam = 3031, Staff_HireFishingTeam = 3041, Staff_WorkingSpeed = 3101, AcquireMenuLicense = 4001, SellMenus = 5001,
    }
}
