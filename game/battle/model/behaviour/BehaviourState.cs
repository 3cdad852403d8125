namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What keeps a unit from acting freely at the moment.</summary>
public enum BehaviourState
{
    None = 0,
    MeleeAttack = 1,
    Stun = 2,

    /// <summary>Keeps the number of a state that is no longer used.</summary>
    _ = 3,

    Reload = 6,
    Dead = 7,
}
