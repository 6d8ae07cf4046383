/*
 * Checks that a label showing a term with values keeps its text right when the language or the
 * values change. Sign builds one object that holds both the label and the localizing component,
 * and the tests read the label after each change.
 */
using Engine;
using static Game.QVLocaleHandler;

namespace Game.Tests.Framework;

public class LocalizeWithParamTests : GameTest
{
    [Fact]
    public void A_sign_on_the_wall_changes_its_language_with_the_game()
    {
        var (sign, label) = Sign("Box_Contents");
        sign.SetParamString(new(KeyOfEntityType(QVFarmProduceType.QVType.Dairy_Milk), NeedTranslate: true), 4);
        Assert.Equal("Milk x\u00a04", label.Text);

        QVLocaleHandler.Instance.ChangeLocale(QVLanguageType.German);
        Assert.Equal("Milch x\u00a04", label.Text);

        // The language changes while the sign is off, so the Spanish text can only appear if
        // switching it on again refreshes the label.
        sign.Object.SetActive(false);
        QVLocaleHandler.Instance.ChangeLocale(QVLanguageType.Spanish);
        sign.Object.SetActive(true);
        Assert.Equal("Leche x\u00a04", label.Text);
    }

    [Fact]
    public void Values_fill_their_places_in_order()
    {
        // Places go by number: 1, 2 and 10 give "1210". With a single value the other two places
        // come out empty.
        var (sign, label) = Sign("{P_1}{P_2}{P_10}");
        sign.SetParamString(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12);
        Assert.Equal("1210", label.Text);
        sign.SetParamString(1);
        Assert.Equal("1", label.Text);
        sign.SetParamStringWithTerm("Hud_Day", 3);
        Assert.Equal("DAY 3", label.Text);
    }

    static (QVLocalizeWithParam, Label) Sign(string term)
    {
        var thing = SceneObject.Build("sign", null, root =>
        {
            root.Add<Label>();
            root.Add<QVLocalizeWithParam>().Term = term;
        });
        return (thing.Get<QVLocalizeWithParam>()!, thing.Get<Label>()!);
    }
}
