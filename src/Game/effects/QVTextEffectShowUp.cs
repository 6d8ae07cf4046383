/*
 * Splits a text into words or characters and shows one more of them whenever the period has
 * passed. StartEffect sets the pieces, OnFrame counts the time and writes the label, with the
 * hidden rest in a transparent colour tag. Cleanup puts the period back to its default, so
 * SetTextShowUpPeriod has to come after StartEffect.
 */
using Engine;

namespace Game;

/// <summary>Lets a text appear piece by piece. What is still hidden keeps its place, so that no line breaks anew.</summary>
public sealed class QVTextEffectShowUp : Component
{
    public enum QVTextSplitMethod { Character = 0, Word = 1 }

    const float _defaultShowUpPeriod = 0.02f;

    public Label? _text;
    public QVTextSplitMethod _splitMethod = QVTextSplitMethod.Word;
    public float _initialDelay = 0.2f;

    string[] _pieces = [];
    int _shown;
    float _elapsed, _showUpPeriod = _defaultShowUpPeriod;
    Action? _onComplete;

    string Between => _splitMethod == QVTextSplitMethod.Word ? " " : "";

    protected override void OnCreate() => _text!.Text = "";

    public void StartEffect(string str, Action? onComplete)
    {
        Cleanup();
        if (str == "")
        {
            // Without pieces OnFrame would do nothing, so the caller hears of it here.
            onComplete?.Invoke();
            return;
        }
        // Runes keep a character of two UTF-16 units in one piece.
        _pieces = _splitMethod == QVTextSplitMethod.Word ? str.Split(' ') : [.. str.EnumerateRunes().Select(static letter => letter.ToString())];
        (_onComplete, _elapsed) = (onComplete, -_initialDelay);
    }

    /// <summary>Seconds for each piece, until the next start; 0 shows the rest at once.</summary>
    public void SetTextShowUpPeriod(float period) => _showUpPeriod = period;

    public void Cleanup()
    {
        (_pieces, _shown, _elapsed, _showUpPeriod, _onComplete) = ([], 0, 0, _defaultShowUpPeriod, null);
        _text!.Text = "";
    }

    protected override void OnFrame()
    {
        if (_shown >= _pieces.Length) return;
        // It begins at minus the delay, so the first word comes after 0.2 + 0.02 seconds.
        _elapsed += Time.Delta;
        if (_showUpPeriod <= 0) _shown = _pieces.Length;
        else if (_elapsed < _showUpPeriod) return;
        else _shown++;
        // What is left over counts for the next piece, but a frame shows only one piece unless the
        // period is 0 or less.
        _elapsed -= _showUpPeriod;
        string shown = string.Join(Between, _pieces[.._shown]);
        _text!.Text = _shown == _pieces.Length ? shown : $"{shown}<color=#00000000>{Between}{string.Join(Between, _pieces[_shown..])}</color>";
        if (_shown == _pieces.Length) _onComplete?.Invoke();
    }
}
