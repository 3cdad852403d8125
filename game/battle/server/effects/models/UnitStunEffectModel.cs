/*
 * Holds the unit's behaviour state at stun: Start sets it and interrupts running casts, ticks
 * restore it when it has fallen back to none, and Dispose clears it.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Keeps the unit from doing anything, and breaks off what it casts.</summary>
public sealed class UnitStunEffectModel(UnitEffectState state, UnitNetwork unit) : UnitEffectModel(state)
{
    private readonly UnitNetworkState _targetUnit = unit.UnitNetworkState;

    public override bool IsEffectInterrupted => _targetUnit.BehaviourState == BehaviourState.Dead;

    public override void Start()
    {
        _targetUnit.BehaviourState = BehaviourState.Stun;
        foreach (var impact in unit.ImpactRoster?.AllImpacts ?? [])
        {
            if (impact.IsCasting)
                impact.Interrupt();
        }
    }

    public override void Dispose()
    {
        // Clears only a stun, so that a unit which died meanwhile stays dead.
        if (_targetUnit.BehaviourState == BehaviourState.Stun)
            _targetUnit.BehaviourState = BehaviourState.None;
        base.Dispose();
    }

    protected override void OnTick()
    {
        // States other than none are left alone, death among them.
        if (_targetUnit.BehaviourState == BehaviourState.None)
            _targetUnit.BehaviourState = BehaviourState.Stun;
    }
}
