using Engine;

namespace Game;

/// <summary>
/// Fills the loading bar while it makes the objects that the play scene will ask for, and hands them to the pool. As much
/// of the list is done as time has passed, so a machine that draws slowly makes more of them between two pictures.
/// </summary>
public sealed class ControllerSplashLoading : Component
{
    const float PauseWhenFull = 0.15f;
    const int IconsAtOnce = 40;
    /// <summary>Of the least time: the rest is for the city's first picture.</summary>
    const float PartForObjects = 0.3f;

    public QVPfUIProgressBarEx? _progress;
    public float _progressRatioForObjectLoad = 0.5f, _minimumTimeForSplash = 1.5f;

    bool _progressReady, _objectpoolReady, _sceneTransitionPending;
    DateTime _begin;
    float _elapsedTime, _progressValueForTime, _progressValueForObjectLoad;

    protected override void OnCreate()
    {
        _begin = Time.UtcNow;
        _progress?.SetValue(0, false);
    }

    protected override void OnFirstFrame() => StartRoutine(_CreateObjects());

    protected override void OnFrame()
    {
        if (!_sceneTransitionPending && _progressReady && _objectpoolReady)
        {
            _sceneTransitionPending = true;
            StartRoutine(_GoToNextScene());
        }
        if (_progressReady) return;
        // A frame that takes long counts in full here, which the game's clock does not do.
        _elapsedTime = MathF.Max(_elapsedTime + Time.Delta, (float)(Time.UtcNow - _begin).TotalSeconds);
        float share = 1 - _progressValueForObjectLoad, part = _minimumTimeForSplash > 0 ? MathF.Min(_elapsedTime / _minimumTimeForSplash, 1) : 1;
        _progressValueForTime = part * share;
        _progressReady = part >= 1;
        _UpdateUIProgress();
    }

    void _UpdateUIProgress() => _progress?.SetValue(_progressValueForTime + _progressValueForObjectLoad, true);

    IEnumerator<Wait> _GoToNextScene()
    {
        var icons = StartRoutine(_BringIcons());
        yield return Wait.Seconds(PauseWhenFull);
        yield return Wait.Until(icons);
        QVSceneManager.LoadPlay();
    }

    /// <summary>To the graphics card, some with each frame of the pause.</summary>
    static IEnumerator<Wait> _BringIcons()
    {
        foreach (var some in Icons.All().Chunk(IconsAtOnce))
        {
            Sprite.Prepare(some);
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// The city's first picture takes longest, since all of it is sent to the graphics card. Behind the paper nobody waits for it,
    /// and the day begins with what is there already. The city stands there while the logo comes, so that its meshes are melted together meanwhile.
    /// </summary>
    public static SceneObject Rehearse()
    {
        const string Name = "Rehearsal";
        if (Scenes.FindNamed(Name) is { } there) return there;
        var stage = new SceneObject(Name);
        stage.Keep();
        Pool.CreateCity<QVPfCity>(Saves.GlobalItems.CurrentCity, stage);
        return stage;
    }

    IEnumerator<Wait> _CreateObjects()
    {
        yield return Wait.EndOfFrame;
        var stage = Rehearse();
        var wanted = _BuildObjectToLoad();
        int total = 0, created = 0;
        foreach (var (_, count) in wanted) total += count;
        foreach (var (type, count) in wanted)
            for (int i = 0; i < count; i++)
            {
                while (_elapsedTime * total < _minimumTimeForSplash * PartForObjects * created) yield return Wait.EndOfFrame;
                _CreateForPool(type);
                created++;
                _progressValueForObjectLoad = _progressRatioForObjectLoad * created / total;
            }
        _UpdateUIProgress();
        new SceneObject("Eye", stage) { Position = new(0, 1.6f, -11) }.Add<Camera>();
        yield return Wait.EndOfFrame;
        stage.Destroy();
        _objectpoolReady = true;
    }

    /// <summary>An object that fails must not leave the player before the loading bar for ever.</summary>
    static void _CreateForPool(QVObjectPoolItemType type)
    {
        try
        {
            if (Pool.CreateObject<QVObjectPoolItemBase>(type, null) is { } made) Pool.ReturnObject(made);
        }
        catch (Exception error)
        {
            Log.Caught(error, $"{type}, made ahead of time");
        }
    }

    static List<(QVObjectPoolItemType Type, int Count)> _BuildObjectToLoad() =>
    [
        (QVObjectPoolItemType.QVPfUIQueryFarmFieldToInstall, 1), (QVObjectPoolItemType.QVPfUIAimUIFarmField, 1), (QVObjectPoolItemType.QVPfUIAimUISilo, 1),
        (QVObjectPoolItemType.QVPfUIEffectInformMessage, 3), (QVObjectPoolItemType.QVPfUITutorialDirectionToTarget, 1), (QVObjectPoolItemType.QVPfGuideLineToTarget, 1),
        (QVObjectPoolItemType.QVPfUICheckoutCash, 1), (QVObjectPoolItemType.QVPfUICheckoutCard, 1), (QVObjectPoolItemType.QVPfUIHandClick, 1),
        (QVObjectPoolItemType.QVPfUIOrderApp, 1), (QVObjectPoolItemType.QVPfUIOrderAppFilter, 1), (QVObjectPoolItemType.QVPfUITargetIndicator, 1),
        (QVObjectPoolItemType.QVPfUIDailyReport, 1),
        (QVObjectPoolItemType.QVPfNPCCustomer1, 4), (QVObjectPoolItemType.QVPfNPCCustomer2, 4), (QVObjectPoolItemType.QVPfNPCCustomer3, 4),
        (QVObjectPoolItemType.QVPfNPCCustomer4, 4), (QVObjectPoolItemType.QVPfNPCCustomer5, 4), (QVObjectPoolItemType.QVPfNPCCustomer6, 4),
        // Effects: the first one of a kind would make a deed stutter.
        (QVObjectPoolItemType.QVPfUIEffectMoneyEarningText, 3), (QVObjectPoolItemType.QVPfUIEffectCoinCollectedCircle, 2),
        (QVObjectPoolItemType.QVPfUIEffectEnergyCollected, 1), (QVObjectPoolItemType.QVPfUIEffectChatDialog, 2),
        (QVObjectPoolItemType.QVPfUIEffectProcessingObjectAdded, 2), (QVObjectPoolItemType.QVPfUIEffectEntityCollectedBend, 4),
        (QVObjectPoolItemType.QVPfUIEffectPunchOnCollectedItemArrive, 4), (QVObjectPoolItemType.QVPfUIEffectItemRemoved, 1),
        (QVObjectPoolItemType.QVPfUIEffectUpgraded, 1), (QVObjectPoolItemType.QVPfEffectSlaughterAnimal, 1),
        (QVObjectPoolItemType.QVPfEffectPurchaseSuccess, 1), (QVObjectPoolItemType.QVPfEffectFeedForAnimalChicken, 1),
        (QVObjectPoolItemType.QVPfEffectFeedForAnimalCow, 1), (QVObjectPoolItemType.QVPfEffectFeedForAnimalPig, 1),
        (QVObjectPoolItemType.QVPfEffectFishHitWater, 1), (QVObjectPoolItemType.QVPfEffectFishHit, 1),
        (QVObjectPoolItemType.QVPfEffectFishingWaterSplash, 1), (QVObjectPoolItemType.QVPfEffectDigUpWitheredCrop, 1),
        (QVObjectPoolItemType.QVPfEffectMilking, 1), (QVObjectPoolItemType.QVPfVisualEffectEntityFly, 4),
        (QVObjectPoolItemType.QVPfCustomerChatDialog, 2), (QVObjectPoolItemType.QVPfMenuServeTableTray, 1),
        (QVObjectPoolItemType.QVPfDeliveryBag, 1), (QVObjectPoolItemType.QVPfCustomerTrayTrash, 1),
        (QVObjectPoolItemType.QVPfVisualEffectWatering, 1), (QVObjectPoolItemType.QVPfVisualEffectSlaughterAnimal, 1),
    ];
}
