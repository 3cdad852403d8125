namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server; where the rocket is to fly it calls out.</summary>
public interface IRocketStrikeProjectileState : IBattleObjectState<IRocketStrikeProjectile>
{
    /// <summary>The strike that it belongs to.</summary>
    uint HostUnitId { get; set; }

    RocketStrikeProjectileConfig? Config { get; set; }

    void Launch();

    void SetTarget(NetObject target);

    void SetTargetPosition(Vector3 target);
}
