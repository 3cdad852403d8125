namespace Vortane.Core.Battle.Client;

/// <summary>She lies and waits for a hand.</summary>
public sealed class KnockedDownEmotionActivator(UnitNetwork unit, AutoEmotionData autoEmotionData) : RepeatedEmotionActivator(unit, autoEmotionData)
{
    protected override bool IsNeeded(UnitNetworkState state) => state.IsDead;
}
