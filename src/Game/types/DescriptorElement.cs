/*
 * Defines small enums together with the lists, tables and range tests that go with them. The lists
 * are built once in static fields and the getters hand out that same instance, so a caller that
 * adds, removes or sorts entries changes the list for later callers too. Cash rests on one table
 * of cents, which gives the order of the cash list, the amounts and, through them, the labels.
 * Range tests compare numbers strictly between a Begin and an End member, so the numbers decide
 * what a member counts as.
 */
using System.Globalization;

namespace Game;

/// <summary>Small vocabularies shared by customers, checkout, staff screens and saves.</summary>
public static partial class DescriptorElement
{
    public enum QVCustomerType
    {
        None = 0, Customer_Begin = 100, Customer1 = 101, Customer2 = 102, Customer3 = 103, Customer4 = 104, Customer5 = 105, Customer6 = 106,
        Customer_End = 199,
    }

    public enum QVPaymentType { None = 0, CreditCard = 101, Cash = 201 }

    public enum QVCustomerOrderType { None = 0, ToGo = 101, ForHere = 201 }

    /// <summary>
    /// CashStringOf sorts coins from notes by these ranges. A new coin needs a number strictly
    /// between Cent_Begin and Cent_End, or its label is empty, and a row in the cash table, or its
    /// label shows 0.
    /// </summary>
    public enum QVCashType
    {
        None = 0, Cent_Begin = 100, Cent_1 = 101, Cent_5 = 102, Cent_10 = 103, Cent_25 = 104, Cent_50 = 105, Cent_End = 106, Bill_Begin = 200,
        Bill_1 = 201, Bill_5 = 202, Bill_10 = 203, Bill_20 = 204, Bill_50 = 205, Bill_End = 206,
    }

    public enum QVWorkSpeedType
    {
        None = 0, MovingSpeed = 101, CheckoutSpeed = 1001, CookingSpeed = 2001, MenuServingSpeed = 3001, IngredientFillSpeed = 4001,
        TableCleaningSpeed = 5001,
    }

    public enum QVStoreRatingFactorType { None = 0, TotalCustomer = 101, TotalSales = 102, MenuVariety = 103, TableCountInCity = 104 }

    /// <summary>
    /// None is -1 here, unlike in the other enums, so a field left at its default of 0 means
    /// NoAvailableCounter_Random and not None.
    /// </summary>
    public enum QVCustomerTalkType
    {
        None = -1, NoAvailableCounter_Random = 0, NoAvailableCounter1 = 1, NoAvailableCounter2 = 2, NoAvailableCounter3 = 3, NoAvailableCounter4 = 4,
        NoAvailableCounter5 = 5, NoAvailableCounter6 = 6, NoAvailableCounter7 = 7, NoAvailableCounter8 = 8, NoAvailableCounter9 = 9,
        NoAvailableCounter10 = 10, NoIngredient_Random = 100, NoIngredient1 = 101, NoIngredient2 = 102, NoIngredient3 = 103, NoIngredient4 = 104,
        NoIngredient5 = 105,
    }

    public enum QVNPCEmotionType { None = 0, Angry = 1, Happy = 2 }

    public enum QVAssignedMode { None = 0, Assigned = 1, NotAssigned = 2, Locked = 3 }

    public enum QVCityType { None = 0, City_Begin = 100, City1 = 101, City_End = 399 }

    public enum QVCharacterType { None = 0, PlayerCharacter1 = 10001 }

    public enum QVGameMode { None = 0, Normal = 101 }

    public enum QVEnvironmentType { None = 0, Environment_Begin = 100, Environment1 = 101, Environment_End = 112 }

    public enum QVSpecialItemType { None = 0, Begin = 100, MoveVehicleByCrane = 101, EmptyValetSpace = 102, ShufflePassenger = 103, End = 104 }

    public enum QVLevelDifficulty { Unknown = 0, Easy = 1, Normal = 2, Hard = 3, VeryHard = 4 }

    static readonly List<QVCustomerType> customers = TypeMembers.Of<QVCustomerType>();
    static readonly List<QVCityType> cities = TypeMembers.Of<QVCityType>();
    static readonly List<QVWorkSpeedType> workSpeeds = TypeMembers.Of<QVWorkSpeedType>();
    /// <summary>
    /// Written out by hand, so that the Begin and End markers stay out; a new item has to be added
    /// here as well.
    /// </summary>
    static readonly List<QVSpecialItemType> specialItems = [QVSpecialItemType.MoveVehicleByCrane, QVSpecialItemType.EmptyValetSpace, QVSpecialItemType.ShufflePassenger];

    public static List<QVCustomerType> GetAllCustomerTypes() => customers;
    /// <summary>
    /// Tests the number and not the name: 101 to 198 pass, including numbers without a member such
    /// as 150, while None and both markers fail.
    /// </summary>
    public static bool IsCustomerTypeCustomer(QVCustomerType type) => type is > QVCustomerType.Customer_Begin and < QVCustomerType.Customer_End;

    /// <summary>Seconds of a waiting customer's movements; the clips have these lengths.</summary>
    public static float AnimDurationOf(QVNPCAnimType animType) => animType switch
    {
        QVNPCAnimType.Customer_IdleNormal => 8.333f,
        QVNPCAnimType.Customer_WaitMenu_Idle1 => 8.867f,
        QVNPCAnimType.Customer_WaitMenu_Idle2 => 7,
        QVNPCAnimType.Customer_WaitMenu_Idle3 => 13.333f,
        QVNPCAnimType.Customer_WaitMenu_Idle4 => 5.833f,
        _ => 0,
    };

    /// <summary>
    /// The order of the rows is the order that GetAllCashTypes promises, so a new note or coin goes
    /// in at its place by value.
    /// </summary>
    static readonly (QVCashType Type, int Cents)[] cash =
    [
        (QVCashType.Bill_50, 5000), (QVCashType.Bill_20, 2000), (QVCashType.Bill_10, 1000), (QVCashType.Bill_5, 500), (QVCashType.Bill_1, 100),
        (QVCashType.Cent_50, 50), (QVCashType.Cent_25, 25), (QVCashType.Cent_10, 10), (QVCashType.Cent_5, 5), (QVCashType.Cent_1, 1),
    ];
    /// <summary>
    /// Must stay below the cash table: static fields are initialised in the order of the text, and
    /// above it the table would still be null here.
    /// </summary>
    static readonly List<QVCashType> cashTypes = [.. cash.Select(coin => coin.Type)];

    /// <summary>From the largest note to the smallest coin.</summary>
    public static List<QVCashType> GetAllCashTypes() => cashTypes;

    /// <summary>
    /// Gives 0 for None, the markers and anything else without a row in the table.
    /// </summary>
    public static int CashAmountOfInCent(QVCashType type)
    {
        foreach (var (known, cents) in cash)
            if (known == type) return cents;
        return 0;
    }

    /// <summary>
    /// Notes are shown in whole dollars: Bill_20 is 2000 cents, and 2000 / 100 gives "$ 20".
    /// Cent_25 gives "¢ 25", and None or a marker gives empty text. The division loses nothing as
    /// long as each note is a multiple of 100 cents.
    /// </summary>
    public static string CashStringOf(QVCashType type) =>
        IsCashTypeCent(type) ? string.Create(CultureInfo.InvariantCulture, $"¢ {CashAmountOfInCent(type)}")
        : IsCashTypeBill(type) ? string.Create(CultureInfo.InvariantCulture, $"$ {CashAmountOfInCent(type) / 100}") : "";

    public static bool IsCashTypeCent(QVCashType type) => type is > QVCashType.Cent_Begin and < QVCashType.Cent_End;
    public static bool IsCashTypeBill(QVCashType type) => type is > QVCashType.Bill_Begin and < QVCashType.Bill_End;

    public static List<QVCityType> GetAllCityTypes() => cities;
    public static List<QVWorkSpeedType> GetAllWorkSpeedTypes() => workSpeeds;

    // What follows belongs to the levels that the game is framed in.
    public static bool IsLevelDifficult(QVLevelDifficulty difficulty) => difficulty is QVLevelDifficulty.Hard or QVLevelDifficulty.VeryHard;
    public static List<QVSpecialItemType> GetAllSpecialItemTypes() => specialItems;
}
