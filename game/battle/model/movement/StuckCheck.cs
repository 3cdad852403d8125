namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>On the server: detects that a unit wants to walk but does not move.</summary>
internal sealed class StuckCheck(UnitNetwork unit, float accuracy)
{
    /// <summary>Seconds without moving after which the unit counts as stuck.</summary>
    private const float UntilStuck = 0.1f;

    private Vector3 _position;
    private float _secondsThere;

    public bool IsStuck => _secondsThere >= UntilStuck && unit.UnitNetworkInput.WantsToWalk && unit.CanMove;

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        _secondsThere += seconds;
        if (Vector3.Distance(unit.Position, _position) >= accuracy)
            (_position, _secondsThere) = (unit.Position, 0);
    }
}
