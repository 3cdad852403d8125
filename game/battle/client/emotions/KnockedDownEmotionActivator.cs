namespace Vortane.Core.Battle.Client;

/// <summary>The hero is down and waits for help.</summary>
public sealed class KnockedDownEmotionActivator(UnitNetwork unit, AutoEmotionData autoEmotionData) : RepeatedEmotionActivator(unit, autoEmotionData)
{
    protected override bool IsNeeded(UnitNetworkState state) => state.IsDead;
}
