namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The timing of a unit's shots. It runs the same on every side, so that all agree on each shot.</summary>
public interface IShootingLogic
{
    /// <summary>A shot leaves the barrel.</summary>
    event Action? OnShoot;

    /// <summary>A new cycle begins, for weapons that report each one.</summary>
    event Action? OnBeginAttack;

    /// <summary>The unit has to stand still and keep its aim.</summary>
    bool NeedFreeze { get; }

    bool InProcess { get; }

    void Tick(float deltaTime);
}
