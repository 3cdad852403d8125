namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The rhythm in which a unit shoots. It runs on every side alike, so that all agree on each shot.</summary>
public interface IShootingLogic
{
    /// <summary>A shot leaves the barrel.</summary>
    event Action? OnShoot;

    /// <summary>A new cycle begins, for weapons that want each one told.</summary>
    event Action? OnBeginAttack;

    /// <summary>The unit has to stand still and keep its aim.</summary>
    bool NeedFreeze { get; }

    bool InProcess { get; }

    void Tick(float deltaTime);
}
