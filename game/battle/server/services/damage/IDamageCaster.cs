/*
 * Gives DamageCalculator the attacker's position and multiplier, and the switches that set aside
 * distance and shields.
 */
namespace Vortane.Core.Services;

/// <summary>Anything that can deal damage.</summary>
public interface IDamageCaster : INetworkIdentifiable
{
    Vector3 Position { get; }
    float AttackMultiplier { get; }
    bool PiercingBullets { get; }
    bool IgnoreEnemyDamageZone { get; }
}
