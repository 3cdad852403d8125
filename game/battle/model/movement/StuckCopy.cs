namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On a client: holds the copy of a unit in place while the server's unit is stuck. What blocks the unit there may not
/// block the copy, which would walk on.
/// </summary>
internal sealed class StuckCopy(UnitNetwork unit, float accuracy)
{
    /// <summary>Seconds without input to walk after which the copy is released: the input may pause for a moment.</summary>
    private const float UntilFree = 0.5f;

    private Vector3 _received = unit.Position;
    private Vector3? _position;
    private float _secondsIdle;

    public bool IsHeld => _position is not null;

    /// <summary>
    /// Takes a position that the server sends. If it is the same as the last one, the unit stays there, and a copy that
    /// wants to walk is held.
    /// </summary>
    public void Receive(Vector3 position)
    {
        var stays = Vector3.Distance(position, _received) < accuracy;
        _received = position;
        if (!stays)
            _position = null;
        else if (IsHeld || unit.UnitNetworkInput.WantsToWalk)
            _position = position;
    }

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        _secondsIdle = unit.UnitNetworkInput.WantsToWalk ? 0 : _secondsIdle + seconds;
        // The movement is switched off while a unit leaps or is thrown.
        if (_secondsIdle >= UntilFree || !unit.CanMove || !unit.UnitMovement.SwitchedOn)
            _position = null;
        // In a crowd other units would push it away, for they don't stand quite where they do on the server.
        if (_position is { } position && Vector3.Distance(unit.Position, position) >= accuracy)
            unit.Transform.Position = position;
    }
}
