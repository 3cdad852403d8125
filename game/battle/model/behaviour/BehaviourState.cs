namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What holds a unit up at the moment.</summary>
public enum BehaviourState
{
    None = 0,
    MeleeAttack = 1,
    Stun = 2,

    /// <summary>Keeps the place of a state that nobody enters.</summary>
    _ = 3,

    Reload = 6,
    Dead = 7,
}
