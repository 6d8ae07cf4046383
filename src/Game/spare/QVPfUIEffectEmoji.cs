/*
 * Shows one of several faces, with a speech bubble if wanted, for a limited time. StartEffect runs
 * a routine that turns _pivot on and later off again, while the type and the text can be set
 * before or during it. Visibility hangs on _pivot and placing on _moveObject; whatever is not
 * assigned is skipped.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shows a face for a moment, with a word if need be. It belongs to the screen that carries it.</summary>
public sealed class QVPfUIEffectEmoji : BehaviourProperty
{
    public enum QVEmojiType { Smile = 0, Angry = 1 }

    public readonly record struct _QVEmojiObjct(QVEmojiType EmojiType, SceneObject EmojiObject);

    public SceneObject? _pivot, _moveObject;
    public float _duration = 2;
    public _QVEmojiObjct[] _allEmojis = [];
    public Image? _textChatBubble;
    public Label? _textEmojiText;

    QVEmojiType _currentEmojiType = QVEmojiType.Smile;

    protected override void OnCreate()
    {
        ShowEmojiText(false);
        ShowObject(false);
        _ShowFace();
    }

    public void SetEmojiType(QVEmojiType type)
    {
        _currentEmojiType = type;
        _ShowFace();
    }

    void _ShowFace()
    {
        // Entries of the current type are turned on and the rest off, so a type without an entry
        // leaves no face.
        foreach (var (type, face) in _allEmojis) face.SetActive(type == _currentEmojiType);
    }

    public void SetEmojiText(string text) => _textEmojiText?.Text = text;
    public void ShowEmojiText(bool show) => _textChatBubble?.Object.SetActive(show);
    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot?.SetActive(bShow);

    public void SetPositionInWorld(Vector3 place) => SetPositionInScreen(MyHelper.WorldToScreenPoint(place) with { Z = 0 });
    public void SetPositionInScreen(Vector3 place) => _moveObject?.Position = place;
    public void SetPositionInCanvas(Vector3 place) => _moveObject?.LocalPosition = place;
    public void SetPositionToCenter() => SetPositionInScreen(new(Screen.Width / 2, Screen.Height / 2, 0));

    /// <summary>Begins anew when it is showing already.</summary>
    public void StartEffect(float delay)
    {
        // Without this, the routine of an earlier start would hide the new showing too soon.
        StopRoutines();
        StartRoutine(_Show(delay));
    }

    IEnumerator<Wait> _Show(float delay)
    {
        ShowObject(true);
        // The delay lengthens the showing: 1 with a duration of 2 keeps it for 3 seconds, and a
        // negative delay counts as 0.
        yield return Wait.Seconds(MathF.Max(delay, 0) + _duration);
        ShowObject(false);
    }

    public void Cleanup()
    {
        StopRoutines();
        ShowObject(false);
    }
}
