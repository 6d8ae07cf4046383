/*
 * Pins down the rules for type numbers, for the lists and containers built on them, and for the
 * text of money and time. The cases are plain calls without a scene, and none depends on another.
 * Where a value is rounded or cut, the samples lie on the border where the direction shows.
 */
using static Game.QVInteractableType;

namespace Game.Tests;

public sealed class TypeTests
{
    /// <summary>
    /// The cast makes a QVType out of a number even if no member has that value, so gaps between
    /// the blocks can be asked about too. Such numbers must come out as None and not as the kind of
    /// a neighbouring block.
    /// </summary>
    [Theory]
    [InlineData(10, QVKind.None)]
    [InlineData(98, QVKind.Counter)]
    [InlineData(40000, QVKind.None)]
    [InlineData(40500, QVKind.InventoryTable)]
    [InlineData(42501, QVKind.None)]
    [InlineData(43001, QVKind.InventoryServingStation)]
    [InlineData(43002, QVKind.None)]
    [InlineData(105010, QVKind.FarmField)]
    [InlineData(105099, QVKind.None)]
    [InlineData(60271, QVKind.ContainerBox)]
    public void Numbers_inside_a_block_are_of_its_kind(int type, QVKind kind) => Assert.Equal(kind, KindOf((QVType)type));

    [Fact]
    public void Lists_hold_the_things_and_not_the_marks()
    {
        // A mark at the edge of a block has no kind, so one that slipped into the list would show
        // up here.
        Assert.All(Interactable_GetAllTypes(), static type => Assert.NotEqual(QVKind.None, KindOf(type)));
        string[] names =
        [
            .. Names(Interactable_GetAllTypes()), .. Names(QVFarmSourceType.GetAllTypes()),
            .. Names(QVFarmProduceType.GetAllTypes()), .. Names(QVMenuType.GetAllMenuTypes()),
        ];
        Assert.DoesNotContain(names, static name => name.EndsWith("_Begin", StringComparison.Ordinal) || name.EndsWith("_End", StringComparison.Ordinal));
        // The random fish has a number among the types but is no fish that could be listed.
        Assert.DoesNotContain(QVFarmProduceType.QVType.Fish_Random, QVFarmProduceType.GetAllFishTypes());

        // Generic, because the four lists hold different enums and only their names are compared.
        static IEnumerable<string> Names<T>(List<T> types) where T : struct, Enum => types.Select(static type => type.ToString());
    }

    [Fact]
    public void All_fish_count_as_one_kind_and_share_a_box()
    {
        QVEntityTypeContainer cod = QVFarmProduceType.QVType.Fish_Cod, tuna = QVFarmProduceType.QVType.Fish_Tuna, tomato = QVFarmProduceType.QVType.Crops_Tomato;
        Assert.True(QVEntityTypeContainer.CanStoreTogetherInContainerBox(cod, tuna));
        Assert.False(QVEntityTypeContainer.CanStoreTogetherInContainerBox(cod, tomato));
        // Two empty containers are equal, yet they may not share a box: being the same is not
        // enough.
        Assert.False(QVEntityTypeContainer.CanStoreTogetherInContainerBox(default, default));
        Assert.Equal(tomato, QVEntityTypeContainer.ConvertedTypeOf(tomato));
        // The text form must lead back to the same value. Below, a name without its Fish_ prefix
        // is refused and not guessed at.
        Assert.True(QVEntityTypeContainer.TryParse(cod.ToString(), out var read) && read == cod);
        Assert.False(QVEntityTypeContainer.TryParse("FarmProduceType,Cod", out _));
    }

    /// <summary>
    /// Both amounts are exact in binary, so these are true halves: 12.5 cents go down to 12 and
    /// 37.5 go up to 38. Rounding halves always up would fail the first case.
    /// </summary>
    [Theory]
    [InlineData(0.125f, 0.12f)]
    [InlineData(0.375f, 0.38f)]
    public void Half_a_cent_goes_to_the_even_cent(float amount, float cents) => Assert.Equal(cents, AfxGlobal.RoundMoney(amount));

    /// <summary>
    /// The minus stands before the currency sign, and whole prices have no decimals, except for
    /// zero.
    /// </summary>
    [Theory]
    [InlineData(3.5f, "$3.5")]
    [InlineData(99999, "$99,999")]
    [InlineData(-2, "-$2")]
    [InlineData(0, "$0.0")]
    public void Prices_read_well(float price, string text) => Assert.Equal(text, AfxGlobal.PriceToString(price, false, true, true));

    /// <summary>
    /// Whole amounts are cut towards zero and not rounded: 99999.5 does not become 100K, and -5.7
    /// becomes -5. The short form starts at 100000.
    /// </summary>
    [Theory]
    [InlineData(99999.5f, "99999")]
    [InlineData(100000, "100K")]
    [InlineData(1234567, "1.23M")]
    [InlineData(-5.7f, "-5")]
    public void Large_sums_are_shortened(float money, string text) => Assert.Equal(text, AfxGlobal.MoneyToString(money));

    /// <summary>
    /// Seconds are rounded up before they are split into minutes, so 59.5 carries over to 01:00 and
    /// never shows 60 seconds.
    /// </summary>
    [Theory]
    [InlineData(65, "01:05")]
    [InlineData(0.5, "00:01")]
    [InlineData(59.5, "01:00")]
    [InlineData(0, "00:00")]
    public void A_part_of_a_second_shows_as_a_whole_one(double seconds, string text) => Assert.Equal(text, AfxGlobal.TimeToString(seconds, false, true));
}
