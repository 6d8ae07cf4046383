/*
 * Collects a rating and hands it to the callback given to ShowDialogBox. OnCreate wires the stars
 * and both buttons, so they must be set before it runs. A click on a star only changes the rating;
 * each way out ends in _Exit, which answers and then destroys the object.
 */
namespace Game;

/// <summary>Asks once how the player likes the game.</summary>
public sealed class QVPfUIRateMyApp : Dialog
{
    public readonly record struct Star(QVPfUISimpleButton StarButton, QVUtilObjectOnOff StarOnOff);

    public Star[] _stars = [];
    public QVPfUISimpleButton? _btnSubmit, _btnNotSubmit;

    int _currentStarRating = 5;
    Action<bool, int>? _onExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnSubmit!.OnButtonClicked = _ => _Exit(true);
        _btnNotSubmit!.OnButtonClicked = _ => _Exit(false);
        for (int i = 0; i < _stars.Length; i++)
        {
            // A copy for each star: with i itself in the lambda, all five would rate 6 after the
            // loop.
            int stars = i + 1;
            _stars[i].StarButton.OnButtonClicked = _ => _Rate(stars);
        }
        _Show(_currentStarRating);
    }

    /// <summary>Answers whether the player gave stars, and how many.</summary>
    public void ShowDialogBox(bool withEffect, Action<bool, int>? onExit)
    {
        _onExit = onExit;
        _ShowUI(true, withEffect);
    }

    void _Rate(int stars)
    {
        _currentStarRating = stars;
        _Show(stars);
    }

    void _Show(int stars)
    {
        // A rating of 3 lights the indexes 0, 1 and 2.
        for (int i = 0; i < _stars.Length; i++) _stars[i].StarOnOff.IsOn = i < stars;
    }

    protected override void _OnButtonExit() => _Exit(false);

    /// <summary>
    /// A refusal carries the star count too, 5 if none was touched, so the receiver must look at
    /// the bool first.
    /// </summary>
    void _Exit(bool isSubmitted)
    {
        _onExit?.Invoke(isSubmitted, _currentStarRating);
        Object.Destroy();
    }
}
