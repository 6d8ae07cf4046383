/*
 * Builds buttons that can be ticked, and the group for choices of which one is chosen. CheckButton
 * and Choice both make a button with a tick icon, let Ticked put two boxes in the icon's place,
 * and hand button and boxes to a component. Choices makes no choice itself: it hands its group an
 * empty row, a pool, the frame and the template to fill them from.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A button with a tick.</summary>
    public static QVPfUICheckButton CheckButton(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size)
    {
        var button = parent.Button(name, Look.Back, place, offset, size, icon: Icons.Tick, fontSize: 32, hasTitle: true);
        var (on, off) = button._icon!.Object.Ticked();
        return button.Object.Add<QVPfUICheckButton>(check => (check._mainButton, check._rootChecked, check._rootNotChecked) = (button, on, off));
    }

    /// <summary>One of several choices, as the template that their group copies.</summary>
    public static void Choice(SceneObject root, Vector2 size)
    {
        root.Add<Rectangle>(area => area.SizeDelta = size);
        var button = root.Button("Button", Look.Back, Look.Middle, default, size, icon: Icons.Tick, fontSize: 32, hasTitle: true);
        var (on, off) = button._icon!.Object.Ticked();
        // The root itself serves as the point for the group's frame; it has the same size as the
        // button in its middle.
        root.Add<QVPfUIRadioButtonGroupButton>(choice => (choice._mainButton, choice._rootChecked, choice._rootNotChecked, choice._indicatorOnSelectionPoint) = (button, on, off, root));
    }

    /// <summary>Choices beside each other; a frame glides to the chosen one.</summary>
    public static QVPfUIRadioButtonGroup Choices(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, Vector2 sizeOfChoice, string template)
    {
        var root = parent.Area(name, place, offset, size);
        // 14 more than a choice in both directions, so 7 on each side: around a choice of 100 by
        // 50 the frame is 114 by 64.
        var frame = root.Area("_indicatorOnSelected", Look.Middle, default, sizeOfChoice + new Vector2(14));
        frame.Fill(Look.Gold.WithCover(0.6f), 36);
        var row = root.Over("_rootRadioButton");
        // The gap of 14 leaves room for the 7 by which the frame stands out, so it does not reach
        // over the neighbouring choice.
        row.Add<LineLayout>(line => (line.Gap, line.Side) = (new(14), Look.Middle));
        return root.Add<QVPfUIRadioButtonGroup>(group =>
            (group._rootRadioButton, group._rootPool, group._indicatorOnSelected, group._prefabRadioButton) = (row, root.Area("_rootPool", Look.Middle, default, default), frame, template));
    }

    /// <summary>A round box in place of the button's icon, with and without its tick.</summary>
    static (SceneObject On, SceneObject Off) Ticked(this SceneObject icon)
    {
        // Only the picture goes. The object has to stay, because both boxes hang on it.
        icon.Get<Image>()!.Enabled = false;
        var off = icon.Over("Off", 8, 8, 8, 8);
        off.Plate(Look.Well, 16, 3);
        // It has the same margins as the other box, so the two lie on the same spot. Neither is
        // hidden here; the component that gets the pair has both to switch between.
        var on = icon.Over("On", 8, 8, 8, 8);
        on.Plate(Look.Go, 16, 3);
        on.Over("Tick", 3, 3, 3, 3).Add<Image>(image => image.Sprite = Icons.Tick);
        return (on, off);
    }
}
