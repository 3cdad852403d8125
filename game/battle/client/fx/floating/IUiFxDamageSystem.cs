namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows floating numbers for hits.</summary>
public interface IUiFxDamageSystem
{
    /// <param name="position">Relative to the container.</param>
    void Handle(DamageEventData data, Vector3 position, DamageZone damageZone, Transform container);
}
