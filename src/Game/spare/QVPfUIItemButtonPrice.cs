/*
 * Holds a price and writes it to its label when it changes.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>What a special item costs.</summary>
public sealed class QVPfUIItemButtonPrice : BehaviourProperty
{
    public Label? _textPrice;

    int _price;

    public int Price
    {
        get => _price;
        set
        {
            if (_price != value) _textPrice?.Text = (_price = value).ToString(CultureInfo.InvariantCulture);
        }
    }

    /// <summary>
    /// The setter skips an equal value, so a price that stays 0 gets its text here.
    /// </summary>
    protected override void OnCreate() => _textPrice?.Text = _price.ToString(CultureInfo.InvariantCulture);
}
