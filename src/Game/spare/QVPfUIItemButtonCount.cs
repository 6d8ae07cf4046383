using System.Globalization;
using Engine;

namespace Game;

/// <summary>How many of a special item are left.</summary>
public sealed class QVPfUIItemButtonCount : BehaviourProperty
{
    public Label? _textCount;

    int _count;

    public int Count
    {
        get => _count;
        set
        {
            if (_count != value) _textCount?.Text = (_count = value).ToString(CultureInfo.InvariantCulture);
        }
    }
}
