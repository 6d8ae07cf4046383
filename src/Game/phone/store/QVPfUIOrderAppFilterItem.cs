using Engine;

namespace Game;

public sealed class QVPfUIOrderAppFilterItem : Component
{
    public QVPfUISimpleButton? _button;
    public Image? _imageCheck;
    public QVLocalizeWithParam? _textFilterName;

    public QVOrderAppFilterType.QVType FilterType { get; private set; } = QVOrderAppFilterType.QVType.All;
    public Action<QVPfUIOrderAppFilterItem>? OnFilterButtonClicked { get; set; }

    public void SetFilterType(QVOrderAppFilterType.QVType type) => FilterType = type;
    public void SetChecked(bool isChecked) { }
}
