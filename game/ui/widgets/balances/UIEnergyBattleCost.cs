namespace Vortane.Core.UI;

/// <summary>Shows how much energy a battle takes.</summary>
public sealed class UIEnergyBattleCost : SceneComponent
{
    [Authored] private Text _countText = null!;

    [Inject]
    public void Construct(EnergyModel energyModel) => _countText.Content = energyModel.Config.EnergyForBattle.ToString();
}
