namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Ends with the one whom the unit goes for. The going is the AI's.</summary>
public sealed class UnitAgroEffectModel(UnitEffectState state) : UnitEffectModel(state)
{
    private readonly IAimTarget? _target = state.Target.OrNull()?.Get<IAimTarget>();

    public override bool IsEffectInterrupted => _target.IsNullDestroyedOrDead();
}
