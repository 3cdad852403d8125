namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IUiFxDamageSystem"/>
public sealed class UiFxDamageSystem<T>(IUiFxDamageSpawner<T> fxSpawner) : IUiFxDamageSystem where T : IUiFxDamageComponent
{
    public void Handle(DamageEventData data, Vector3 position, DamageZone damageZone, Transform container)
    {
        var fx = fxSpawner.Spawn(container);
        // Its animation starts with the number, so the position has to be set before.
        fx.Transform.LocalPosition = position;
        fx.AddDamage(data.Damage, damageZone, data.IsCritical, data.Type, data.DamageByDistanceMultiplier);
    }
}
