/*
 * Lets the player key in the total, which is kept as text. A key goes through
 * _OnDigitButtonClicked: the base says whether the lesson allows it, Typed works out the new text,
 * and _TellChange reports the amount parsed from it. The base calls the overrides here for back,
 * reset and the lesson.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Key = Game.QVPfUICheckoutCardItem.QVPfUICheckoutCardItemButonType;

namespace Game;

/// <summary>The keys for the total.</summary>
public sealed class QVPfUICheckoutCard : QVPfUICheckoutMethodBase
{
    const int MaxDigitCount = 7, MaxDecimalPointCount = 2;

    public List<QVPfUICheckoutCardItem> _cardButtons = [];
    public Label? _textCurrentValue;

    // As it stands on the display, but for a zero before the point.
    string _typed = "";

    // Empty, or a point by itself, is nothing yet.
    protected override float _Amount =>
        float.TryParse(_typed, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float typed)
            ? AfxGlobal.RoundMoney(typed) : 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var key in _cardButtons) key.OnDigitButtonClicked = _OnDigitButtonClicked;
        _Show();
    }

    public override void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange)
    {
        base.StartCheckout(posFromInWorld, posToInWorld, cashPositionHalfRange);
        Audio.PlaySfxStartCardCheckout();
    }

    void _OnDigitButtonClicked(QVPfUICheckoutCardItem key)
    {
        if (!_MayPress(key.Button)) return;
        Audio.PlaySfxCardButtonClick();
        // A key that adds nothing has sounded, but the text and the step of the lesson stay, and
        // nobody is told.
        if (Typed(_typed, key._digitType) is not { } now) return;
        _typed = now;
        _Show();
        _TellChange(1);
    }

    /// <summary>The text with one more key; none when the key has nothing to add.</summary>
    internal static string? Typed(string text, Key key)
    {
        int point = text.IndexOf('.', StringComparison.Ordinal);
        // The point counts too: 1234.56 is full with its seven characters.
        if (text.Length >= MaxDigitCount) return null;
        if (key == Key.Dot) return point < 0 ? text + "." : null;
        // The difference counts the point itself: "12.3" gives 4 - 2 = 2 and takes one more digit,
        // "12.34" gives 3 and takes none.
        if (point >= 0) return text.Length - point <= MaxDecimalPointCount ? text + (int)key : null;
        // No zeros in front.
        if (text == "0") return key == Key.Digit0 ? null : ((int)key).ToString(CultureInfo.InvariantCulture);
        return text + (int)key;
    }

    protected override bool _TryToTakeBack()
    {
        Audio.PlaySfxCardButtonClick();
        // False keeps the base from moving the lesson back and reporting a change.
        if (_typed == "") return false;
        _typed = _typed[..^1];
        _Show();
        return true;
    }

    protected override void _Clear()
    {
        _typed = "";
        _Show();
    }

    void _Show() => _textCurrentValue?.Text = _typed == "" || _typed[0] == '.' ? "0" + _typed : _typed;

    protected override bool _TryToFillLesson(List<QVPfUISimpleButton> buttons)
    {
        // The format drops zeros at the end and before the point: 12.50 asks for 1, 2, point, 5,
        // and 0.75 begins with the point. A total of 0 gives no text, hence no lesson.
        foreach (char typed in TotalPrice.ToString("#.##", CultureInfo.InvariantCulture))
        {
            var key = typed == '.' ? Key.Dot : (Key)(typed - '0');
            if (_cardButtons.Find(button => button._digitType == key) is not { } found) return false;
            buttons.Add(found.Button);
        }
        return buttons.Count > 0;
    }
}
