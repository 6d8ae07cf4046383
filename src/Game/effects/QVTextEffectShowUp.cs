using Engine;

namespace Game;

/// <summary>Lets a text appear piece by piece.</summary>
public sealed class QVTextEffectShowUp : Component
{
    public enum QVTextSplitMethod { Character = 0, Word = 1 }

    public Label? _text;
    public QVTextSplitMethod _splitMethod = QVTextSplitMethod.Word;
    public float _initialDelay = 0.2f;

    public void StartEffect(string str, Action? onComplete) { }
    /// <summary>Seconds for each piece, until the next start.</summary>
    public void SetTextShowUpPeriod(float period) { }
    public void Cleanup() { }
}
