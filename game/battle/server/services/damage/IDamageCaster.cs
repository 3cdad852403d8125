namespace Vortane.Core.Services;

/// <summary>Who deals damage.</summary>
public interface IDamageCaster : INetworkIdentifiable
{
    Vector3 Position { get; }
    float AttackMultiplier { get; }
    bool PiercingBullets { get; }
    bool IgnoreEnemyDamageZone { get; }
}
