/*
 * Gives screens their pictures under fixed names, or by cash type, emotion, city or counter. Each
 * read asks Icons again and nothing is kept here. The result can be null, so whoever shows it must
 * cope with having no picture.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

public sealed partial class SpriteManager
{
    // What screens show directly.
    public Sprite? ZoneIcon_FarmZone => Icons.Of(Icons.Sign.FarmZone);
    public Sprite? ZoneIcon_FishingZone => Icons.Of(Icons.Sign.FishingZone);
    public Sprite? ZoneIcon_TableZone => Icons.Of(Icons.Sign.TableZone);
    public Sprite? IconNewCashierDesk => Icons.Of(Icons.Sign.Counter);
    public Sprite? IconNewIndoorTrashCan => Icons.Of(Icons.Sign.TrashCan);
    public Sprite? IconPaymentTypeCash => Icons.Of(Icons.Sign.Cash);
    public Sprite? IconPaymentTypeCard => Icons.Of(Icons.Sign.Card);
    public Sprite? IconButtonOrderApp => Icons.Of(Icons.Sign.Phone);
    public Sprite? IconButtonCloseBranch => Icons.Of(Icons.Sign.CloseStore);
    public Sprite? IconButtonAchievement => Icons.Of(Icons.Sign.Trophy);
    public Sprite? SpriteVisitorRate => Icons.Of(Icons.Sign.Visitors);
    public Sprite? IconOfCashType(QVCashType type) => Icons.Of(type);
    public Sprite? SpriteOfNPCEmotion(QVNPCEmotionType emotion) => Icons.Of(emotion);
    /// <summary>
    /// Only City1 has a picture; another city gives null instead of borrowing its sign.
    /// </summary>
    public Sprite? IconOfBranch(QVCityType city) => city == QVCityType.City1 ? Icons.Of(Icons.Sign.City) : null;
    /// <summary>
    /// Shares the sign of IconNewCashierDesk, for the first front desk alone.
    /// </summary>
    public Sprite? IconOfCounter(QVInteractableType.QVType counter) => counter == QVInteractableType.QVType.Counter_FrontDesk1 ? Icons.Of(Icons.Sign.Counter) : null;
}
