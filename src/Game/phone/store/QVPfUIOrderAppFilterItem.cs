/*
 * Shows one filter as a row with a name and a check mark, and passes itself on when pressed, so
 * the owner can read FilterType.
 */
using Engine;

namespace Game;

/// <summary>A kind of goods to choose.</summary>
public sealed class QVPfUIOrderAppFilterItem : Component
{
    public QVPfUISimpleButton? _button;
    public Image? _imageCheck;
    public QVLocalizeWithParam? _textFilterName;

    public QVOrderAppFilterType.QVType FilterType { get; private set; } = QVOrderAppFilterType.QVType.All;
    public Action<QVPfUIOrderAppFilterItem>? OnFilterButtonClicked { get; set; }

    protected override void OnCreate() => _button!.OnButtonClicked = _ => OnFilterButtonClicked?.Invoke(this);

    public void SetFilterType(QVOrderAppFilterType.QVType type)
    {
        FilterType = type;
        _textFilterName!.Term = QVLocaleHandler.KeyOfOrderAppFilter(type);
    }

    /// <summary>
    /// A press doesn't set the mark; UpdateCheck of the filter does, for all rows together.
    /// </summary>
    public void SetChecked(bool isChecked) => _imageCheck!.Enabled = isChecked;
}
