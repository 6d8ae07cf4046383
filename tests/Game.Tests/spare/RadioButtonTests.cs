/*
 * Checks that a group of radio buttons keeps its buttons for later and reports a choice when it
 * changes. A template counts how many buttons are really made, and a list collects the index of
 * each reported choice. The number of buttons is set first, then two clicks and an index without a
 * button follow.
 */
using Engine;

namespace Game.Tests;

public sealed class RadioButtonTests : GameTest
{
    [Fact]
    public void A_group_reuses_its_buttons_and_tells_of_a_choice_once()
    {
        int made = 0;
        Templates.Register("choice", root =>
        {
            made++;
            root.Add<Rectangle>();
            var button = root.Button("Main", Look.Tell, Look.Middle, default, new(100));
            root.Add<QVPfUIRadioButtonGroupButton>(choice => choice._mainButton = button);
        });
        var told = new List<int>();
        var root = new SceneObject("Group");
        var group = root.Add<QVPfUIRadioButtonGroup>(it => (it._rootPool, it._rootRadioButton, it._prefabRadioButton) = (new("Pool", root), new("Shown", root), "choice"));
        group.OnRadioButtonSelectionChanged = button => told.Add(button.ButtonIndex);

        // The third button is put away and fetched again, so three are made in all, not four.
        group.SetTotalRadioButtonCount(3, false);
        group.SetTotalRadioButtonCount(2, false);
        group.SetTotalRadioButtonCount(3, false);
        Assert.Equal((3, 3), (made, group.GetAllRadioButtonCount()));
        group.GetRadioButtonAt(2)!._mainButton!._btnNormal!.Click();
        group.GetRadioButtonAt(2)!._mainButton!._btnNormal!.Click();
        Frames(2);
        group.SetSelectedButtonIndex(7, true);
        Frames(2);
        // The second click on button 2 and the jump to 7 add nothing. Index 7 is still remembered,
        // though it has no button.
        Assert.Equal([2], told);
        Assert.Null(group.GetSelectedRadioButton(out int index));
        Assert.Equal(7, index);
    }
}
