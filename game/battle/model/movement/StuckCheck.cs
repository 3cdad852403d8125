namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>On the server: detects that a unit wants to walk but does not move.</summary>
internal sealed class StuckCheck(UnitNetwork unit, float accuracy)
{
    /// <summary>Seconds of walking on the spot after which the unit counts as stuck.</summary>
    private const float UntilStuck = 0.1f;

    private Vector3 _position;
    private float _triedFor;

    public bool IsStuck => _triedFor >= UntilStuck;

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        _triedFor += seconds;
        if (!unit.CanMove || !unit.UnitNetworkInput.WantsToWalk || Vector3.Distance(unit.Position, _position) >= accuracy)
            (_position, _triedFor) = (unit.Position, 0);
    }
}
