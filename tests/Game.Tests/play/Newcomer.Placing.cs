/*
 * Puts furniture and farm fields on free ground with the keys and clicks of a player. Install does
 * one step a call, chosen from what the scene shows at that moment, so it has to be called again
 * until the thing stands. LookOver is the search both ways share: it walks and looks over the
 * ground until a given condition holds.
 */
using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game.Tests;

sealed partial class Newcomer
{
    static bool IsPlacing => Offers._rootInstallFurnitureMenu!.IsActive;

    /// <summary>Fields are chosen at their plot, everything else comes out of its box.</summary>
    void Install(QVEntityTypeContainer type)
    {
        // Asked first, because while something floats before him the other steps make no sense.
        if (IsPlacing) PlaceWhereItIsFree(type);
        else if (Scenes.Find<QVPfUIQueryFarmFieldToInstall>() is { } list)
        {
            var row = list.Object.GetAllBelow<QVPfUIQueryFarmFieldToInstallItem>().First(row => row._icon!.Sprite == Icons.Of(type));
            Click(row._btnChoose!.Object);
            Wait(0.5f);
        }
        else if (QVInteractableType.IsTypeFarmField(type.InteractableType))
        {
            Leave();
            if (LookOver(type, static () => Offered(Act.Farm_Choose_FarmFieldToInstall))) Key("E");
            Wait(1);
        }
        else if (Held?.PeekItemTypeInBox() == type) Open();
        else if (Held is null) PickUpBoxOf(type);
        else ThrowAway();
    }

    /// <summary>
    /// When no spot fits, no key is pressed and the thing goes on floating, so the next call
    /// searches again.
    /// </summary>
    void PlaceWhereItIsFree(QVEntityTypeContainer type)
    {
        // The outline on the ground says whether it fits.
        if (!LookOver(type, static () => Scenes.Find<QVPfInstallArea>()?.Object.Find("Free") is { IsActive: true })) return;
        Key("E");
        Wait(0.5f);
    }

    /// <summary>Looks about all the ground that takes such a thing until it is as wished.</summary>
    bool LookOver(QVEntityTypeContainer type, Func<bool> isRight)
    {
        const float Step = 1.2f;
        var areas = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfInstallableArea>())
            .Where(area => area.IsAreaActivated() && area.CanInteractableTypeBeInstalled(type.InteractableType))
            .OrderBy(static area => Vector3.Distance(area.GetWorldBounds().Centre, Player.GetPosition()));
        // ToList takes the bounds before he walks. Spots start half a step inside: ground from 0
        // to 4 gives 0.6, 1.8 and 3.0.
        foreach (var ground in areas.Select(static area => area.GetWorldBounds()).ToList())
            for (float x = ground.Low.X + Step / 2; x < ground.High.X; x += Step)
                for (float z = ground.Low.Z + Step / 2; z < ground.High.Z; z += Step)
                {
                    var spot = new Vector3(x, ground.High.Y, z);
                    if (Vector3.Distance(spot, Player.GetPosition()) > 4) WalkTo(() => spot, 3);
                    LookAt(() => spot);
                    Wait(0.2f);
                    if (isRight()) return true;
                }
        return false;
    }
}
