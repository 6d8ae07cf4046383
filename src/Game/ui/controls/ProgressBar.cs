/*
 * Keeps two values between 0 and 1 and moves what is drawn towards them, while subclasses supply
 * the image and the drawing. A setter stores the target and either draws it at once or marks it as
 * moving; OnFrame then takes a step per frame until it arrives. Both values run through the same
 * two methods, told apart by isSecond.
 */
using Engine;

namespace Game;

/// <summary>A bar from 0 to 1 that goes to a new value at once or softly, with a second value and up to three captions.</summary>
public abstract partial class ProgressBar : BehaviourProperty
{
    /// <summary>
    /// Each step covers only a part of what is left, so the bar would creep on for long; this near,
    /// it jumps to the target and stops.
    /// </summary>
    const float Arrived = 0.01f;

    /// <summary>A value on its way: where it goes, what is drawn, and how fast it follows.</summary>
    struct Follower(float damping)
    {
        public float Damping = damping, Target, Drawn;
        public bool IsMoving;
    }

    public SceneObject? _pivot;
    public Image? _customIcon;
    public Label? _textCustom, _textCustom2, _textCustom3;
    public bool _showCustomText1, _showCustomText2, _showCustomText3, _updateWithNotScaledTime;

    Follower _main, _second;
    Colour _originalFillerColor = Colour.White, _originalCustomTextColor = Colour.White;

    protected ProgressBar(float damping, float dampingSecond) => (_main, _second) = (new(damping), new(dampingSecond));

    /// <summary>The image whose colour is the bar's; none when a part is missing.</summary>
    protected abstract Image? Filler { get; }
    protected abstract bool HasSecond { get; }
    protected abstract void Draw(float value, bool isSecond);

    protected override void OnCreate()
    {
        // Without a pivot or a filler nothing is remembered, and the original colours stay white.
        if (_pivot is null || Filler is null) return;
        _originalFillerColor = Filler.Colour;
        if (_textCustom is not null) _originalCustomTextColor = _textCustom.Colour;
        _ShowCustomTexts();
    }

    protected override void OnDestroy()
    {
        // The icon may be gone before the bar, so it is asked first.
        if (_customIcon is { } icon && icon.IsAlive()) Tweens.StopOf(icon.Object);
    }

    /// <summary>
    /// Where the bar is heading, not what it shows: after a soft change to 1 this is 1 at once.
    /// </summary>
    public float GetValue() => _main.Target;
    public float GetSecondValue() => _second.Target;

    public void SetValue(float val, bool progressively)
    {
        // Without a filler the value is not even stored, and GetValue keeps its old answer.
        if (Filler is not null) _Set(ref _main, val, progressively, isSecond: false);
    }

    public void SetSecondValue(float val, bool progressively)
    {
        if (HasSecond) _Set(ref _second, val, progressively, isSecond: true);
    }

    /// <summary>
    /// By reference, because Follower is a struct and a copy would lose the change.
    /// </summary>
    void _Set(ref Follower value, float wanted, bool progressively, bool isSecond)
    {
        (value.Target, value.IsMoving) = (Math.Clamp(wanted, 0, 1), progressively);
        // A jump also ends a soft move under way, since IsMoving has just become false.
        if (!progressively) Draw(value.Drawn = value.Target, isSecond);
    }

    protected override void OnFrame()
    {
        if (_main.IsMoving) _Follow(ref _main, isSecond: false);
        if (_second.IsMoving) _Follow(ref _second, isSecond: true);
    }

    void _Follow(ref Follower value, bool isSecond)
    {
        // With a factor of 0.5, a way from 0 to 0.8 goes over 0.4, 0.6 and 0.7; at the seventh
        // step less than 0.01 is left and the bar is set to 0.8.
        value.Drawn += (value.Target - value.Drawn) * MyHelper.DampenFactor(value.Damping, _updateWithNotScaledTime ? Time.UnscaledDelta : Time.Delta);
        if (MathF.Abs(value.Drawn - value.Target) <= Arrived) (value.Drawn, value.IsMoving) = (value.Target, false);
        Draw(value.Drawn, isSecond);
    }

    /// <summary>The bar has another size.</summary>
    protected void Redraw()
    {
        // Draws the present position and not the target, so a soft move goes on from where it was.
        Draw(_main.Drawn, isSecond: false);
        if (HasSecond) Draw(_second.Drawn, isSecond: true);
    }

    public void SetCustomText(string text) => _textCustom?.Text = text;

    public bool ShowCustomText1 { get => _showCustomText1; set { _showCustomText1 = value; _ShowCustomTexts(); } }

    void _ShowCustomTexts()
    {
        _textCustom?.Object.SetActive(_showCustomText1);
        _textCustom2?.Object.SetActive(_showCustomText2);
        _textCustom3?.Object.SetActive(_showCustomText3);
    }

    public void SetColorFiller(Colour colour) => Filler?.Colour = colour;

    public Colour GetOriginalColorOfFiller() => _originalFillerColor;

    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot?.SetActive(bShow);
}
