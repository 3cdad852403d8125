namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>On the server: detects that a unit walks but does not get away.</summary>
internal sealed class StuckCheck(UnitNetwork unit)
{
    /// <summary>Metres. A crowd pushes a stuck unit about a little.</summary>
    private const float Nearby = 0.25f;

    /// <summary>Metres of walking after which any other unit has got away, even if it has turned round.</summary>
    private const float UntilStuck = 0.75f;

    /// <summary>Seconds without walking after which it is no longer stuck: the input may pause for a moment.</summary>
    private const float UntilFree = 0.5f;

    private Vector3 _position;
    private float _walked;
    private float _restedFor;

    public bool IsStuck => _walked >= UntilStuck;

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        var isWalking = unit.CanMove && unit.UnitNetworkInput.WantsToWalk;
        _restedFor = isWalking ? 0 : _restedFor + seconds;
        if (_restedFor >= UntilFree || Vector3.Distance(unit.Position, _position) >= Nearby)
            (_position, _walked) = (unit.Position, 0);
        else if (isWalking)
            _walked += unit.UnitNetworkInput.Move.Length() * UnitSpeedHelper.CalcMoveSpeed(unit) * seconds;
    }
}
