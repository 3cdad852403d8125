namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of a rocket, written by the server. Its destination is sent as a call.</summary>
public interface IRocketStrikeProjectileState : IBattleObjectState<IRocketStrikeProjectile>
{
    /// <summary>The strike that it belongs to.</summary>
    uint HostUnitId { get; set; }

    RocketStrikeProjectileConfig? Config { get; set; }

    void Launch();

    void SetTarget(NetObject target);

    void SetTargetPosition(Vector3 target);
}
