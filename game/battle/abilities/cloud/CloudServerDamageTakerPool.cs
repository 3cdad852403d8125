namespace Vortane.Core.Battle.Impact;

/// <summary>
/// Keeps the entries of units that have left a cloud, for they often come back. Their time inside starts again from
/// zero.
/// </summary>
public sealed class CloudServerDamageTakerPool(IDamageService damageService, IDamageCaster damageCaster, Curve damageByTime)
{
    private readonly Dictionary<IDamageReceiver, CloudServerDamageTaker> _damageTakers = [];

    public CloudServerDamageTaker Get(IDamageReceiver damageReceiver) =>
        _damageTakers.TryGetValue(damageReceiver, out var taker) ? taker : new(damageService, damageCaster, damageReceiver, damageByTime);

    public void Release(CloudServerDamageTaker damageTaker)
    {
        damageTaker.Reset();
        if (damageTaker.DamageReceiver.Exists())
            _damageTakers[damageTaker.DamageReceiver] = damageTaker;
    }
}
