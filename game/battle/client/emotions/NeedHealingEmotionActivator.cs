namespace Vortane.Core.Battle.Client;

/// <summary>Shows an emotion while the hero has little health left.</summary>
public sealed class NeedHealingEmotionActivator(UnitNetwork unit, NeedHealingAutoEmotionData autoEmotionData) : RepeatedEmotionActivator(unit, autoEmotionData)
{
    protected override bool IsNeeded(UnitNetworkState state) => !state.IsDead && state.Health / state.MaxHealth <= autoEmotionData.HealthRatioLimit;
}
