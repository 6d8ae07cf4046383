/*
 * Shows a level's number, whether it is activated, and a frame for hard levels. Activation and
 * difficulty are independent: each switches its own objects, and whatever is not assigned is
 * skipped.
 */
using System.Globalization;
using Engine;
using Difficulty = Game.DescriptorElement.QVLevelDifficulty;

namespace Game;

/// <summary>One level with its number.</summary>
public sealed class QVPfUILevelProgress2Item : BehaviourProperty
{
    public Image? _imageNormal, _imageActivated;
    public Label? _textLevel;
    public SceneObject? _frameBorderLight, _frameHard, _frameVeryHard;
    public bool _activated;

    protected override void OnCreate()
    {
        // Brings the images in line with the value that _activated already has.
        _ShowActivated();
        SetDifficulty(Difficulty.Normal);
    }

    public void SetLevelNumber(int level) => _textLevel?.Text = level.ToString(CultureInfo.InvariantCulture);

    public void SetDifficulty(Difficulty difficulty)
    {
        // The two frames exclude each other, and any other difficulty hides both.
        _frameHard?.SetActive(difficulty == Difficulty.Hard);
        _frameVeryHard?.SetActive(difficulty == Difficulty.VeryHard);
    }

    public void SetActivated(bool active)
    {
        _activated = active;
        _ShowActivated();
    }

    void _ShowActivated()
    {
        _imageNormal?.Object.SetActive(!_activated);
        _imageActivated?.Object.SetActive(_activated);
        _frameBorderLight?.SetActive(_activated);
    }
}
