/*
 * Turns questions of the game, such as the tool for an action or the icon of a tab, into lookups
 * in Icons. It keeps no sprites of its own: each method picks a key, which may be a sign, a feed,
 * a tool or a farm source, and the matching overload of Icons.Of does the rest. The one state is
 * status, which Initialize sets and no lookup reads. Results are nullable, so a caller has to cope
 * with a missing icon.
 */
using Engine;
using static Game.QVActionMenuType;

namespace Game;

/// <summary>The shared icons by what the game asks them for.</summary>
public sealed partial class SpriteManager : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    /// <summary>
    /// Nothing is loaded or waited for here, so the manager reports itself started at once.
    /// </summary>
    public void Initialize() => status = ManagerStatus.Started;

    public Sprite? IconEntityEmpty => Icons.Of(Icons.Sign.Empty);
    public Sprite? IconEmptyContainerBox => Icons.Of(QVInteractableType.QVType.ContainerBox_FarmProduce);

    public Sprite? IconOfLanguage(QVLocaleHandler.QVLanguageType language) => Icons.Of(language);
    public Sprite? IconOfResource(QVPurchaseMethodType.QVType method) => Icons.Of(method);

    /// <summary>
    /// Only these four tabs have an icon; another tab gives null instead of a substitute, so the
    /// caller decides what an empty place looks like.
    /// </summary>
    public Sprite? IconOfOrderApp(QVTabMenuItemType tab) => tab switch
    {
        QVTabMenuItemType.Play_Store => Icons.Of(Icons.Sign.Cart),
        QVTabMenuItemType.Play_Manage => Icons.Of(Icons.Sign.Manage),
        QVTabMenuItemType.Play_Staff => Icons.Of(Icons.Sign.Staff),
        QVTabMenuItemType.Play_Bank => Icons.Of(Icons.Sign.Bank),
        _ => null,
    };

    /// <summary>What the hand holds for an action; the bare hand for most.</summary>
    public Sprite? IconOfToolForActionMenuType(QVType action, QVActionMenuTypeParam param = default)
    {
        // Only feeding, placing a source, buying a zone and collecting produce look at the target;
        // for the other actions its value does not matter.
        var target = param.EntityType.InteractableType;
        // The outer arms serve icons that are keyed by something other than a sign; the rest falls
        // to the inner switch, which yields a sign for one shared lookup. Placing a source is in
        // both: an animal pen matches the guarded outer arm and shows the animal, with the chicken
        // for a pen that is neither cow nor pig, while a crop field goes on to the inner arm and
        // gets the sprout.
        return action switch
        {
            QVType.Farm_Animal_Feed => Icons.Of(QVFeedType.FeedTypeForFeedBin(target)),
            QVType.Farm_Animal_SpecialFeed => Icons.Of(QVFertilizerType.QVType.SpecialFeed),
            QVType.Farm_Crop_Fertilizing => Icons.Of(QVFertilizerType.QVType.SpecialFertilizer),
            QVType.Farm_Place_FarmSource when QVInteractableType.IsTypeFarmFieldAnimal(target) => Icons.Of(target switch
            {
                QVInteractableType.QVType.FarmField_CageCow => QVFarmSourceType.QVType.Animal_Cow,
                QVInteractableType.QVType.FarmField_CagePig => QVFarmSourceType.QVType.Animal_Pig,
                _ => QVFarmSourceType.QVType.Animal_Chicken,
            }),
            QVType.CommonDrop => Icons.PutDown,
            QVType.Farm_FishingShop => Icons.Of(QVFishingToolType.QVType.FishingNet_Normal),
            QVType.Farm_FishingPoint_Occupy => Icons.Of(QVFishingToolType.QVType.FishingRod_Normal),
            _ => Icons.Of(action switch
            {
                QVType.ServingStation_DiscardMenu => Icons.Sign.TrashCan,
                QVType.Farm_Buy_Zone => QVInteractableType.KindOf(target) switch
                {
                    QVInteractableType.QVKind.TableZone => Icons.Sign.TableZone,
                    QVInteractableType.QVKind.FishingZone => Icons.Sign.FishingZone,
                    _ => Icons.Sign.FarmZone,
                },
                QVType.Farm_Choose_FarmFieldToInstall => Icons.Sign.Pickaxe,
                QVType.Farm_Place_FarmSource => OfField(target, Icons.Sign.Sprout, Icons.Sign.Sapling, Icons.Sign.Hand),
                QVType.Farm_Crop_Watering => Icons.Sign.WateringCan,
                QVType.Farm_Harvest_CropOrFruit => Icons.Sign.Harvest,
                QVType.Farm_Collect_FarmProduce => target switch
                {
                    QVInteractableType.QVType.FarmProduceBasket_Egg => Icons.Sign.CollectEgg,
                    QVInteractableType.QVType.FarmProduceBasket_Milk => Icons.Sign.CollectMilk,
                    QVInteractableType.QVType.FarmProduceBasket_Fish => Icons.Sign.CollectFish,
                    _ => OfField(target, Icons.Sign.CollectCrop, Icons.Sign.CollectFruit, Icons.Sign.CollectMeat),
                },
                QVType.Farm_Change_PlantingSource => Icons.Sign.Exchange,
                QVType.Farm_DigUp_CropOrFruits => Icons.Sign.Shovel,
                QVType.Farm_Animal_Slaughter => Icons.Sign.Slaughter,
                QVType.Farm_Animal_Cow_Milking => Icons.Sign.MilkPail,
                _ => Icons.Sign.Hand,
            }),
        };
    }

    /// <summary>
    /// Picks one of three signs by the kind of field, and the bare hand for a target that is none
    /// of them. Collecting from FarmField_CagePig gives the meat sign, for example; the egg, milk
    /// and fish baskets have arms of their own and do not get this far.
    /// </summary>
    static Icons.Sign OfField(QVInteractableType.QVType field, Icons.Sign crop, Icons.Sign fruits, Icons.Sign animal) =>
        QVInteractableType.IsTypeFarmFieldCrop(field) ? crop
        : QVInteractableType.IsTypeFarmFieldFruits(field) ? fruits
        : QVInteractableType.IsTypeFarmFieldAnimal(field) ? animal
        : Icons.Sign.Hand;
}
