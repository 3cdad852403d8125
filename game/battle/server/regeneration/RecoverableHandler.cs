namespace Vortane.Core.Battle.Server.Systems;

/// <summary>The health of one unit: it rests after a hit, then grows until it is full. The pause runs on the game's time, the growth on real time.</summary>
public sealed class RecoverableHandler(World world, uint netId, IHpAutoRecoverable unit, IHealingService healingService)
{
    private double? _damageTime;
    private bool _isRecovering = true;

    public uint NetId { get; } = netId;

    /// <summary>The unit has left, or is somebody else by now.</summary>
    public bool IsGone => !unit.Exists() || unit.Identity?.NetId != NetId;

    private bool CanRecover => unit.Config is { PercentPerSecond: > 0 } && !unit.State.IsDead && !unit.State.IsHealthFull;

    public void GetDamage()
    {
        _isRecovering = false;
        _damageTime = world.Clock.Now;
        EndPause();
    }

    public void StartRecovery() => _isRecovering = CanRecover;

    /// <summary>Once a frame.</summary>
    public void Tick()
    {
        EndPause();
        if (!_isRecovering)
            return;
        _isRecovering = CanRecover;
        if (_isRecovering)
            healingService.Heal(new HealingSourceDto(unit.Config!.PercentPerSecond * unit.State.MaxHealth * world.Clock.RealDelta, HealingType.AutoRecovery), unit, unit);
    }

    private void EndPause()
    {
        if (_damageTime is not { } time || world.Clock.Now < time + (unit.Config?.DamageCooldown ?? 0))
            return;
        _damageTime = null;
        StartRecovery();
    }
}
