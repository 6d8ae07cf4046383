using System.Numerics;

namespace Game;

public partial class QVPfUISimpleButton
{
    public void ShowIcon(bool bShow) => _icon?.Object.SetActive(bShow);

    public void ResetButtonClickFX()
    {
        foreach (var effect in _fxes) effect.ResetFX();
    }

    public Vector2 GetButtonSize() => GetCenterPoint().Rectangle?.Size ?? Vector2.Zero;
}
