using Engine;

namespace Game;

/// <summary>Says in a line what the thing under the aim is, or what to do with it.</summary>
public sealed class QVPfUIWhatToDo : Component
{
    public SceneObject? _pivot;
    public Image? _imgFrameBackground;
    public Label? _textWhatToDo;

    public static QVPfUIWhatToDo? Instance { get; private set; }
    public static bool HasInstance() => Instance.IsAlive();

    protected override void OnEnable() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void ShowWhatToDo(string text) { }

    /// <summary>An empty text leaves what is there.</summary>
    public void TryToShowWhatToDo(string? text)
    {
        if (!string.IsNullOrWhiteSpace(text)) ShowWhatToDo(text);
    }

    /// <summary>Fades out in so many seconds.</summary>
    public void HideWhatToDo(float duration) { }
}
