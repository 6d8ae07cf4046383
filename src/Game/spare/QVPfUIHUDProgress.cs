using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bar over a point of the world. It appears with a new value and fades when nothing more happens.</summary>
public sealed class QVPfUIHUDProgress : QVObjectPoolItemBase
{
    enum QVFadeoutStatus { Invisible = 0, Visible = 1, FadeOut = 2 }

    public SceneObject? _pivot;
    public Fade? _fade;
    public Image? _imageFill;
    public Label? _textCustom;
    public bool _showCustomText, _fadeOutOnNoChange = true;
    /// <summary>Seconds that it stays, and in which it fades.</summary>
    public float _fadeOutBreakTime = 3, _fadeOutDuration = 1;

    QVFadeoutStatus _fadeoutStatus;
    float _elapsed;

    public bool ShowCustomText { get => _showCustomText; set => _textCustom?.Object.SetActive(_showCustomText = value); }

    protected override void OnCreate()
    {
        ShowCustomText = _showCustomText;
        _Go(_fadeOutOnNoChange ? QVFadeoutStatus.Invisible : QVFadeoutStatus.Visible);
    }

    protected override void OnFrame()
    {
        if (!_fadeOutOnNoChange || !IsVisible()) return;
        _elapsed += Time.Delta;
        if (_fadeoutStatus == QVFadeoutStatus.FadeOut) _fade?.Cover = Math.Clamp(1 - _elapsed / _fadeOutDuration, 0, 1);
        if (_fadeoutStatus == QVFadeoutStatus.Visible && _elapsed >= _fadeOutBreakTime) _Go(QVFadeoutStatus.FadeOut);
        else if (_fadeoutStatus == QVFadeoutStatus.FadeOut && _elapsed >= _fadeOutDuration) _Go(QVFadeoutStatus.Invisible);
    }

    void _Go(QVFadeoutStatus status)
    {
        (_fadeoutStatus, _elapsed) = (status, 0);
        _fade?.Cover = IsVisible() ? 1 : 0;
    }

    /// <param name="showHUD">Whether it appears with it, or only knows it.</param>
    public void SetValue(float val, bool showHUD)
    {
        _imageFill?.Fill = Math.Clamp(val, 0, 1);
        if (showHUD) _Go(QVFadeoutStatus.Visible);
    }

    public float GetValue() => _imageFill?.Fill ?? 0;
    public void SetCustomText(string text) => _textCustom?.Text = text;
    public override bool IsVisible() => _fadeoutStatus != QVFadeoutStatus.Invisible;
    public void ShowProgressBar(bool bShow) => Object.SetActive(bShow);

    /// <summary>What lies behind the camera has no place on the screen.</summary>
    public void SetPositionInWorld(Vector3 position)
    {
        var shown = MyHelper.WorldToScreenPoint(position);
        _pivot?.SetActive(shown.Z > 0);
        _pivot?.Position = shown with { Z = 0 };
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _Go(QVFadeoutStatus.Invisible);
}
