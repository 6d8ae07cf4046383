using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>Hired people in the running city, while nobody touches a key.</summary>
public sealed class StaffTests : GameTest
{
    const float Step = 1 / 20f;

    public StaffTests() : base(withServices: false)
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(300);
    }

    static void Play(float seconds) => Frames((int)(seconds / Step), Step);
    static void Do(params string[] events) => Script.Parse([.. events.Select(static line => "0 " + line)]).Play();

    static QVPfNPCStaffAgent Worker(QVStaffType.QVKind role) =>
        QVGameManager.Instance!.Staff.FindStaff(Saves.Staff.GetAllHiredStaff(role, true, true)!.Keys.First())!;

    [Fact]
    public void A_guest_pays_eats_and_leaves_while_nobody_touches_a_key()
    {
        Do("hire Cashier", "hire Server", "hire Cleaner", "cook Bread 8", "visit");
        float money = Wallet.Money;
        bool Played(Func<bool> isSo, float longest)
        {
            for (float waited = 0; waited < longest; waited += 1)
            {
                if (isSo()) return true;
                Play(1);
            }
            return isSo();
        }
        Assert.True(Played(() => Wallet.Money > money, 90), "nobody paid");
        Assert.True(Played(static () => CityRecord.TrashInTable.GetAllTrashes().Count > 0, 120), "nobody ate");
        Assert.True(Played(static () => CityRecord.TrashInTable.GetAllTrashes().Values.All(static table => table.Count == 0), 60), "nobody cleaned");
    }
}
