using Engine;

namespace Game;

/// <summary>What a builder forgets to hand to a component is empty at run time, and the screen quietly shows nothing there.</summary>
public static partial class ContentCheck
{
    // Only some have these, and the code asks first; or the game fills them later.
    static readonly (string Class, string Fields)[] optional =
    [
        ("QVPfTweenObjectBase", "_rootLocalPopup"),
        ("QVPfEntityBase", "_colliderInteractable"),
        ("QVEntityTypePointsByDimension", "_pointLayoutPoints"),
        ("QVOutlineQuickOutline", "_selfRenderers"),
        ("QVPfUISimpleButton", "_posCenter, _icon, _textMainTitle, _textDescription1, _textDescription2, _badge"),
        ("ProgressBar", "_customIcon, _textCustom, _textCustom2, _textCustom3"),
        ("QVPfUIProgressBarEx", "_imageFillSecond"),
        ("QVPfUIStoreLevelUpgraded", "_btnExit, _btnExitForBorder"),
        ("QVPfUIAssignStaffItem", "_textStaffName"),
        ("QVPfUIMoney", "_textCustom, _buttonAdd"),
        ("ObstacleColorChange", "_targetMeshRenderers"),
        ("QVLevelMapBase", "_successEffectPositionRoot, _runnerPosition"),
        ("QVPfUIMenuMain", "_controller"),
        ("QVPfUIMenuPlaying", "_controller, _textLevel"),
        ("QVPfUIMenuPlayResultSuccess", "_controller"),
        ("QVPfUIMenuPlayResultFail", "_controller, _txtTitle"),
        ("QVPfUIGuideNotEnoughEnergy", "_btnNo"),
        ("QVPfUIActionMenusForProcessingQueueItem", "_progress, _rootEmpty"),
        ("PurchaseDialog", "_textTitleParam"),
        ("QVPfUIOrderAppPageBase", "_tabMainMenu, _tabPages"),
        ("QVPfUISetting", "_iconSFX, _iconBGM, _iconVibration, _textLog, _btnTest"),
    ];

    static readonly HashSet<string> mayBeEmpty =
        [.. optional.SelectMany(static row => row.Fields.Split(", ").Select(field => $"{row.Class}.{field}"))];

    /// <summary>Public fields for objects and components that hold none, in everything below the root.</summary>
    public static IEnumerable<Gap> EmptyFields(SceneObject root, string where)
    {
        foreach (var component in root.GetAllBelow<Component>(inactive: true))
            foreach (var field in component.GetType().GetFields())
            {
                var one = field.FieldType.GetElementType() ?? field.FieldType;
                if (one != typeof(SceneObject) && !one.IsSubclassOf(typeof(Component))) continue;
                if (field.GetValue(component) is not (null or Array { Length: 0 })) continue;
                // Such a field belongs to whoever holds the thing: he writes himself into it.
                if (field.Name.EndsWith("Ref", StringComparison.Ordinal)) continue;
                string name = component.GetType().Name;
                if (!mayBeEmpty.Contains($"{name}.{field.Name}") && !mayBeEmpty.Contains($"{field.DeclaringType!.Name}.{field.Name}"))
                    yield return new($"{where}, {name}", $"{field.Name} is empty");
            }
    }
}
