namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Ends when the unit's target does. The attack itself is up to the AI.</summary>
public sealed class UnitAgroEffectModel(UnitEffectState state) : UnitEffectModel(state)
{
    private readonly IAimTarget? _target = state.Target.OrNull()?.Get<IAimTarget>();

    public override bool IsEffectInterrupted => _target.IsNullDestroyedOrDead();
}
