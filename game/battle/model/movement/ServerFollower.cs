namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On a client: keeps the copy of a unit where the server has it. The copy has the same input, but other things may stand
/// in its way.
/// </summary>
internal sealed class ServerFollower(UnitNetworkPosition position, UnitNetwork unit, float accuracy)
{
    /// <summary>Seconds without walking after which a held copy is released: the input may pause for a moment.</summary>
    private const float UntilFree = 0.5f;

    /// <summary>
    /// Seconds for which a friend's hero has to rest before its copy returns to where the server has it: the last position
    /// may still be on its way.
    /// </summary>
    private const float UntilReturn = 1;

    /// <summary>The shortest way back in metres. Robots push the copies a little, as they don't stand quite where they do on the server.</summary>
    private const float ShortestReturn = 0.3f;

    /// <summary>
    /// The last position from <see cref="Receive"/>. The unit's last position may be another one: the server also sends it when
    /// it catches or corrects a unit that goes on walking.
    /// </summary>
    private Vector3 _received = position.LastPosition;

    /// <summary>Seconds.</summary>
    private float _restedFor;

    /// <summary>The server's unit is stuck, so this copy has to stand, though its input says that it walks.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>
    /// Called before the copy is put to a position that the server sends. If it is the same as the last one, the unit stays
    /// there, and a copy that wants to walk is held.
    /// </summary>
    public void Receive(Vector3 place)
    {
        IsHeld = Vector3.Distance(place, _received) < accuracy && (IsHeld || unit.UnitNetworkInput.WantsToWalk);
        _received = place;
    }

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        var hadRested = _restedFor >= UntilReturn;
        _restedFor = unit.UnitMovement.IsDriven || unit.CanMove && unit.UnitNetworkInput.WantsToWalk ? 0 : _restedFor + seconds;
        IsHeld &= unit.CanMove && !unit.UnitMovement.IsDriven && _restedFor < UntilFree;
        var distance = Vector3.Distance(unit.Position, position.LastPosition);
        // In a crowd other units would push it away, for they don't stand quite where they do on the server.
        if (IsHeld && distance >= accuracy)
            unit.Transform.Position = position.LastPosition;
        // After an interruption, a dodge or a throw arrives together with the position of its end, and the copy goes on from
        // there. No more positions come while the hero rests. The copy returns only once: if something stands in that place on
        // this machine, it is pushed out again, and would tremble.
        if (unit.UnitType == BattleUnitType.Player && !hadRested && _restedFor >= UntilReturn && distance >= ShortestReturn)
            position.Put(position.LastPosition, glides: true);
    }
}
