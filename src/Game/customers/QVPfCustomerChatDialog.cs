using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>The bubble over somebody's head: what is wanted, a line, or a face.</summary>
public sealed class QVPfCustomerChatDialog : QVObjectPoolItemBase
{
    public const int DishesInRow = 2;

    const float _popUp = 0.25f;
    // Units between a face at the till and what hangs and stands at the edge of the screen there.
    const float _besideFace = 160;
    // Metres from which and to which its own size is right, and how many times larger it gets. Words are wide: closer by they would fill the view.
    const float _closest = 1.2f, _closestToWords = 3, _readable = 4, _largest = 2.2f;
    // Seconds: what lies under pads and buttons is found too slowly to ask in every frame.
    const float _betweenLooks = 0.1f;

    static readonly List<QVPfCustomerChatDialog> _shown = [];

    static QVPfCustomerChatDialog() => Run.OnEnd(_shown.Clear);

    public SceneObject? _pivot, _rootOrderMenu, _rootTalk, _rootWithEmoji, _rootNoEmoji;
    public Image[] _iconMenus = [];
    public Image? _iconEmoji;
    public Label[] _textTalks = [];
    public Vector2 _sizeIconMenu = new(112);

    Vector3 _originalPivotScale = Vector3.One;
    Vector2 _originalRootOrderMenuSize;
    Action? _onExit;
    bool _flagHide, _verifiedAwake, _isOrder, _isUnderButton, _isUnderHud, _isBehindWall;
    float _remainedToHide, _sinceLook = _betweenLooks;
    // Where it lies on the screen, and how far from the eye.
    Vector2 _low, _high;
    float _farness;

    protected override void OnCreate() => _VerifyAwake();

    /// <summary>A bubble may be asked to show something before its own creation.</summary>
    void _VerifyAwake()
    {
        if (_verifiedAwake) return;
        _verifiedAwake = true;
        (_originalPivotScale, _originalRootOrderMenuSize) = (_pivot!.LocalScale, _rootOrderMenu!.Rectangle!.Size);
    }

    protected override void OnDestroy()
    {
        _shown.Remove(this);
        _KillTween();
    }

    public void ShowChatDialogMenu(IReadOnlyList<QVMenuType.QVType>? menuTypes, Action? onExit, float duration)
    {
        if (menuTypes is not { Count: > 0 }) _ShowPart(isTalk: false);
        else _ShowIcons(menuTypes.Count, i => Icons.Of(menuTypes[i]), onExit, duration);
    }

    public void ShowChatDialogEmoji(QVNPCEmotionType emotionType, Action? onExit, float duration) =>
        _ShowIcons(1, _ => Icons.Of(emotionType), onExit, duration, isOrder: false);

    void _ShowIcons(int count, Func<int, Sprite?> iconOf, Action? onExit, float duration, bool isOrder = true)
    {
        _ShowPart(isTalk: false);
        _isOrder = isOrder;
        for (int i = 0; i < _iconMenus.Length; i++)
        {
            _iconMenus[i].Object.SetActive(i < count);
            if (i < count && iconOf(i) is { } icon) _iconMenus[i].Sprite = icon;
        }
        int shown = Math.Min(count, _iconMenus.Length);
        var frame = _rootOrderMenu!.Rectangle!;
        frame.Size = _originalRootOrderMenuSize + _sizeIconMenu * new Vector2(Math.Min(shown, DishesInRow) - 1, (shown - 1) / DishesInRow);
        _rootOrderMenu.LocalScale = new(MathF.Min(_besideFace / frame.Size.X, 1));
        _PopUp(onExit, duration);
    }

    public void ShowChatDialogTalk(string strTalk, Sprite? spriteEmoji, Action? onExit, float duration)
    {
        _ShowPart(isTalk: true);
        _isOrder = false;
        _rootWithEmoji!.SetActive(spriteEmoji is not null);
        _rootNoEmoji!.SetActive(spriteEmoji is null);
        if (spriteEmoji is not null) _iconEmoji!.Sprite = spriteEmoji;
        foreach (var text in _textTalks) text.Text = strTalk;
        _PopUp(onExit, duration);
    }

    void _ShowPart(bool isTalk)
    {
        _VerifyAwake();
        // Guests use words only to complain.
        _SetMood(isTalk);
        _rootOrderMenu!.SetActive(!isTalk);
        _rootTalk!.SetActive(isTalk);
    }

    void _SetMood(bool isSorry) => Object.GetAbove<Animator>()?.SetInteger(PersonMachines.Mood, isSorry ? 1 : 0);

    /// <summary>Without a duration it stays until it is given back.</summary>
    void _PopUp(Action? onExit, float duration)
    {
        if (duration > 0) (_remainedToHide, _flagHide, _onExit) = (duration, true, onExit);
        _KillTween();
        if (!_shown.Contains(this)) _shown.Add(this);
        _pivot!.ScaleTo(_originalPivotScale, _popUp).From(Vector3.Zero).With(Ease.OutBack);
    }

    /// <summary>When the eye has moved.</summary>
    protected override void OnLateFrame()
    {
        if (MyHelper.GetCamera() is not { } camera) return;
        var board = _pivot!.Parent!;
        // A sign is read with the eye looking along it.
        var eye = camera.Object.Position;
        var away = (Position - eye) with { Y = 0 };
        if (away.LengthSquared() > 0.0001f) Rotation = Maths.LookRotation(away);
        // From afar it grows, so that one can still read what is wanted, and whoever brushes past sees more than the bubble.
        float part = _PartOfTheWay(eye), way = away.Length();
        float closest = _rootTalk!.IsSwitchedOn ? _closestToWords : _closest;
        Object.LocalScale = new(MathF.Min(way / closest, Math.Clamp(way / _readable, 1, _largest)) * part);
        board.Position = Vector3.Lerp(eye, Position, part);
        _LeanAwayFromFace();
        _KeepBesideTheHud(camera, board);
        _pivot.SetActive(!_IsCovered());
    }

    /// <summary>An order hangs beside the head of whoever wants it, and grows to the other side.</summary>
    void _LeanAwayFromFace()
    {
        if (Object.Parent is not { } speaker) return;
        var frame = _rootOrderMenu!.Rectangle!;
        float side = MathF.Sign(Vector3.Dot(Position - speaker.Position, Object.Right));
        frame.Offset = frame.Offset with { X = side * (frame.Size.X * _rootOrderMenu.LocalScale.X - _originalRootOrderMenuSize.X) / 2 };
    }

    /// <summary>Of two that would lie over each other only the nearer one can be read, and none of which a pad or button hides a part.</summary>
    bool _IsCovered()
    {
        if ((_sinceLook += Time.Delta) >= _betweenLooks)
        {
            _sinceLook = 0;
            var (start, end) = (Vector2.Lerp(_low, _high, 0.2f), Vector2.Lerp(_low, _high, 0.8f));
            _isUnderButton = start != end && (Pointing.TopAt(start) ?? Pointing.TopAt(end)
                ?? Pointing.TopAt(start with { Y = end.Y }) ?? Pointing.TopAt(end with { Y = start.Y })) is not null;
        }
        if (_isUnderButton || _isUnderHud || _isBehindWall) return true;
        foreach (var other in _shown)
            if (other._farness < _farness && other._pivot!.IsSwitchedOn
                && other._low.X < _high.X && _low.X < other._high.X && other._low.Y < _high.Y && _low.Y < other._high.Y) return true;
        return false;
    }

    /// <summary>
    /// Hung nearer to the eye and made as much smaller, it looks the same, but lies before the heads of those who stand between.
    /// A wall hides it wholly, but not one that only hides its tip.
    /// </summary>
    float _PartOfTheWay(Vector3 eye)
    {
        // Metres: between a counter and the guests before it.
        const float BeforeGuests = 1.6f;
        // Closer by, just before his own head, and an order before the counter too. Of two bubbles that of the nearer one lies on top.
        const float BeforeHead = 0.8f, BeforeCounter = 0.4f, InOrder = 0.01f, Height = 0.4f;
        float whole = _farness = Vector3.Distance(eye, Position);
        _isBehindWall = IsHidden(Position) && IsHidden(Position + Object.Up * Height);
        return MathF.Min(BeforeGuests / whole + InOrder, _isOrder ? BeforeCounter : BeforeHead);

        bool IsHidden(Vector3 place) =>
            Physics.Ray(eye, place - eye, Vector3.Distance(eye, place), out _, TagName.GetLayerMaskForObstacle(), triggers: false);
    }

    protected override void OnFrame()
    {
        if (!_flagHide || (_remainedToHide -= Time.Delta) > 0) return;
        _onExit?.Invoke();
        DestroySelf();
    }

    /// <summary>
    /// Clock, goal and delivery at the upper left (in Arabic right) and the bar at the top would cover what somebody close by
    /// says. Its tip stays below it.
    /// </summary>
    void _KeepBesideTheHud(Camera camera, SceneObject board)
    {
        const float ClockWidth = Screens.BesideClock + 2, ClockDepth = Screens.BelowClock + 12, GoalWidth = Screens.BesideGoal + 15, BarDepth = Screens.BelowTip, Slightly = 24, Cut = 0.15f;
        // Below the clock the cards are wider, while there are any.
        var (cardWidth, cardDepth) = CityRecord.Order.GetFirstDeliveryOrder() is not null ? (GoalWidth, Screens.BelowDelivery + 28)
            : Saves.PlayerTask.IsAllTaskCleared() ? (ClockWidth, ClockDepth) : (GoalWidth, Screens.BelowGoal + 10);
        (_low, _high, _isUnderHud) = (default, default, false);
        var cloud = _rootOrderMenu is { IsSwitchedOn: true } ? _rootOrderMenu : _rootWithEmoji is { IsSwitchedOn: true } ? _rootWithEmoji : _rootNoEmoji!;
        if (camera.ToScreen(board.Position) is not { Z: > 0 } tip) return;
        // What a unit of the board measures on the screen.
        float unit = (camera.ToScreen(board.Position + board.Up * Object.LocalScale.X).Y - tip.Y) * board.LocalScale.X;
        if (unit <= 0) return;
        var area = cloud.Rectangle!;
        var size = area.Size * cloud.LocalScale.X * unit;
        var low = new Vector2(tip.X, tip.Y) + area.Offset * unit - new Vector2(size.X / 2, 0);
        float top = low.Y + size.Y, aside = 0, down = top - (Screen.Height - BarDepth);
        // From the side where the goal stands.
        int side = Screen.BeginsRight ? -1 : 1;
        float near = side > 0 ? low.X : Screen.Width - low.X - size.X, tipAt = side > 0 ? tip.X : Screen.Width - tip.X;
        if (top > Screen.Height - cardDepth && tipAt > cardWidth / 2 && near < cardWidth)
        {
            // What leans away from a face would cover it if it went far aside.
            if (area.Offset.X * side < 0 && cardWidth - near > Slightly) down = top - (Screen.Height - cardDepth);
            else aside = side * MathF.Min(cardWidth - near, size.X / 2);
        }
        var shift = new Vector2(aside, -Math.Clamp(down, 0, 2 * size.Y));
        _pivot!.Rectangle!.Offset = shift / unit;
        (_low, _high) = (low + shift, low + shift + size);
        // What is still cut off can't be read.
        var cut = size * Cut;
        float covered = _high.Y < Screen.Height - cardDepth + cut.Y ? 0 : _low.Y > Screen.Height - ClockDepth - cut.Y ? ClockWidth : cardWidth;
        _isUnderHud = _high.Y > Screen.Height - BarDepth + cut.Y || _low.X < -cut.X || _high.X > Screen.Width + cut.X
            || (side > 0 ? _low.X : Screen.Width - _high.X) < covered - cut.X;
    }

    void _KillTween()
    {
        if (_pivot.IsAlive()) Tweens.StopOf(_pivot);
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        _SetMood(isSorry: false);
        _shown.Remove(this);
        (_onExit, _flagHide, _remainedToHide, _sinceLook) = (null, false, 0, _betweenLooks);
        _KillTween();
        _pivot!.LocalScale = _originalPivotScale;
    }
}
