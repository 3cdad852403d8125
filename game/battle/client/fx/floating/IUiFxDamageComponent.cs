namespace Vortane.Core.Battle.Client.FX;

/// <summary>The number that shows the damage of a hit.</summary>
public interface IUiFxDamageComponent
{
    Transform Transform { get; }

    void AddDamage(float value, DamageZone zone, bool isCritical, DamageType damageType, float distanceMultiplier);
}
