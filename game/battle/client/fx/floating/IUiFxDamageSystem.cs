namespace Vortane.Core.Battle.Client.FX;

/// <summary>Lets the numbers of hits fly up.</summary>
public interface IUiFxDamageSystem
{
    /// <param name="position">Within the container.</param>
    void Handle(DamageEventData data, Vector3 position, DamageZone damageZone, Transform container);
}
