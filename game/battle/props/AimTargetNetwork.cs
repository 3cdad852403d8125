namespace Vortane.Core.Battle.Shared;

/// <summary>A practice target. It stands up again by itself.</summary>
public sealed class AimTargetNetwork : ShootingTargetNetwork
{
    /// <summary>Seconds.</summary>
    [Authored] private float _respawnInterval = 20;

    public override ImpactTargetType ImpactTargetType => ImpactTargetType.Unit;

    protected override void ServerDeath()
    {
        base.ServerDeath();
        this.After(_respawnInterval, ServerRespawn);
    }
}
