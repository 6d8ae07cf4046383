namespace Game;

/// <summary>Hears what the phone's pages win or cannot pay.</summary>
public interface IQVUIManagingAppEffect
{
    void OnEffect_MoneyEarned(float amount);
    void OnEffect_EnergyEarned(int amount);
    void OnEvent_NotEnoughEnergy();
    void OnEvent_NotEnoughMoney();
}
