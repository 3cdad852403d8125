namespace Vortane.Core.Battle.Client;

/// <summary>Shows an emotion while the hero is down and waits for help.</summary>
public sealed class KnockedDownEmotionActivator(UnitNetwork unit, AutoEmotionData autoEmotionData) : RepeatedEmotionActivator(unit, autoEmotionData)
{
    protected override bool IsNeeded(UnitNetworkState state) => state.IsDead;
}
