namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The cycle of shooting. Once begun it runs to its end, including its shot, even if the trigger is released; only a
/// unit that can no longer shoot interrupts it.
/// </summary>
public sealed class ShootingLogic : IShootingLogic
{
    /// <summary>
    /// On a client: for so many seconds after the start of a cycle, a report of the server's start belongs to it. On a bad line,
    /// it comes late.
    /// </summary>
    private const float LatestReport = 0.25f;

    /// <summary>
    /// The longest round trip in seconds with which the player is shown a shot that the server has fired first. On a longer line, it
    /// would come too late. So do the reports of shots that were already shown: after the next press, they would count as new ones.
    /// </summary>
    private const float ShortRoundTrip = 0.15f;

    private readonly UnitNetwork _unit;

    /// <summary>The time within the cycle. It waits at its end, so that the next press begins a new cycle at once.</summary>
    private float _currentTime;

    /// <summary>The rounds in the magazine before the trigger was pressed, without those that have left the barrel here since.</summary>
    private int _roundsLeft;

    /// <summary>On a client: this cycle has begun here right after the last one, and the server has not reported it yet.</summary>
    private bool _isUnreported;

    public ShootingLogic(UnitNetwork unit)
    {
        _unit = unit;
        // Who joins a battle during a cycle gets no report of its start.
        _currentTime = unit.UnitNetworkInput.ShootingEnabled ? 0 : Cooldown;
    }

    public event Action? OnShoot;
    public event Action? OnBeginAttack;

    public bool NeedFreeze { get; private set; }

    public bool InProcess { get; private set; }

    private float Cooldown => (_unit.RangeWeapon?.Cooldown ?? 0) * _unit.UnitNetworkEffects.Params.AttackCooldownMultiplier;

    public void Tick(float deltaTime)
    {
        if (_unit.RangeWeapon is not { } weapon)
            return;
        if (!InProcess && !_unit.UnitNetworkInput.ShootingEnabled)
            _roundsLeft = _unit.UnitNetworkState.PatronsCount;
        if (!_unit.CanRangeAttack || _unit.UnitNetworkInput.HasLoweredWeapon)
        {
            if (OwesShot(weapon))
                Shoot();
            if (InProcess)
            {
                Stop();
                _currentTime = 0;
            }

            return;
        }

        if (_unit.UnitNetworkInput.ShootingEnabled)
            InProcess = true;
        else if (!InProcess)
            return;
        else if (_isUnreported && weapon.SyncEveryShoot && _unit is { IsServer: false, IsLocalPlayer: false })
        {
            // The trigger was released before the server came to this cycle, so there is none.
            Stop();
            _currentTime = Cooldown;
            return;
        }

        var before = Advance(deltaTime);
        var freeze = weapon.FreezeBeforeShootDuration;
        NeedFreeze = freeze > 0 && _currentTime >= weapon.Cooldown - freeze;
        if (before == 0 && weapon.SyncEveryShoot)
            OnBeginAttack?.Invoke();
        if (before <= weapon.ShootTime && _currentTime > weapon.ShootTime)
            Shoot();
        if (_currentTime >= Cooldown && !_unit.UnitNetworkInput.ShootingEnabled)
            Stop();
    }

    /// <summary>
    /// On a client, when the server reports the start of a cycle. If the trigger was released for a moment, the client may have
    /// heard of it too late and begun its own cycle at another time. Without this, all further shots would be shown then.
    /// </summary>
    public void BeginWithServer()
    {
        _isUnreported = false;
        if (InProcess && _currentTime < LatestReport)
            return;
        // Some weapons shoot at the very end.
        if (InProcess && _currentTime > Cooldown / 2 && _currentTime <= _unit.RangeWeapon?.ShootTime)
            Shoot();
        (InProcess, _currentTime) = (true, -_unit.World.Clock.FixedStep);
    }

    private void Shoot()
    {
        _roundsLeft--;
        OnShoot?.Invoke();
    }

    /// <returns>The time at which the step began; 0 if it begins a cycle.</returns>
    private float Advance(float deltaTime)
    {
        var time = _currentTime;
        var cooldown = Cooldown;
        if (time >= cooldown)
        {
            _currentTime = time % cooldown - deltaTime;
            _isUnreported = true;
            return 0;
        }

        _currentTime = time + deltaTime;
        return time;
    }

    /// <summary>
    /// On a client, when the unit can't shoot any more: whether the server has fired a shot that was not shown here. It may be a little
    /// ahead.
    /// </summary>
    private bool OwesShot(IRangeWeapon weapon)
    {
        if (_unit.IsServer || !weapon.UsePatrons)
            return false;
        var rounds = _unit.UnitNetworkState.PatronsCount;
        if (_unit.IsLocalPlayer)
            return rounds < _roundsLeft && _unit.World.Network.Client.RoundTrip < ShortRoundTrip;
        // Other machines only know it of the shot that has emptied the magazine.
        if (!InProcess || rounds > 0)
            return false;
        var cooldown = Cooldown;
        var timeToShot = weapon.ShootTime - _currentTime;
        return (timeToShot < 0 ? timeToShot + cooldown : timeToShot) < cooldown / 2;
    }

    private void Stop() => NeedFreeze = InProcess = _isUnreported = false;
}
