namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Fills the magazine at once, also that of a unit that is reloading.</summary>
public sealed class UnitInfiniteAmmoEffectModel(UnitEffectState state, UnitNetwork unit) : UnitEffectModel(state)
{
    public override void Start()
    {
        var target = unit.UnitNetworkState;
        if (target.BehaviourState == BehaviourState.Reload)
            target.BehaviourState = BehaviourState.None;
        target.PatronsCount = target.MaxPatrons;
    }
}
