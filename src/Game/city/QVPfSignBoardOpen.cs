/*
 * Shows one of two faces by whether the day is open; SetOpened changes the state, _ShowFace puts
 * both faces right at once, and only then may a half turn play on the new one.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The sign at the door. Its faces turn about the pole.</summary>
public sealed partial class QVPfSignBoardOpen : QVPfInteractableObjectBase
{
    const float TurnSeconds = 0.5f;

    SceneObject _faceOpened = null!, _faceClosed = null!;
    bool _isOpened;

    protected override void _SetUp()
    {
        base._SetUp();
        (_faceOpened, _faceClosed) = (Object.Part("_rootOpened")!, Object.Part("_rootClosed")!);
    }

    // It tells what the day says, not what is bought.
    protected override void _UpdateVisualForOpened() => _ShowFace();

    public void SetOpened(bool opened, bool withEffect)
    {
        _VerifyAwake();
        if (_isOpened == opened) return;
        _isOpened = opened;
        _ShowFace();
        var face = opened ? _faceOpened : _faceClosed;
        if (withEffect) face.SpinTo(Vector3.Zero, TurnSeconds).From(new Vector3(0, 180, 0)).With(Ease.OutBack);
    }

    void _ShowFace()
    {
        foreach (var face in (ReadOnlySpan<SceneObject>)[_faceOpened, _faceClosed])
        {
            // A turn still running would go on changing the rotation that is reset next.
            Tweens.StopOf(face);
            face.LocalRotation = Quaternion.Identity;
            // Reads as (face == _faceOpened) == _isOpened: when closed, _faceClosed gives false ==
            // false, so it shows.
            face.SetActive(face == _faceOpened == _isOpened);
        }
    }
}
