namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Hurts the unit at once and then again and again. The unit counts as the cause itself.</summary>
public sealed class UnitInflictDamageEffectModel(UnitEffectState state, UnitNetwork unit, IDamageService damageService) : UnitEffectModel(state)
{
    private readonly CancellationTokenSource _tokenSource = new();

    public override void Start()
    {
        var config = State.Config!;
        var damage = config.IsAbsoluteValue ? config.Value : config.Value * unit.UnitNetworkState.MaxHealth;
        InflictAsync(new DamageSourceDTO(damage, config.DamageType, 1), config.Interval, _tokenSource.Token).Forget();
    }

    public override void Dispose()
    {
        _tokenSource.Cancel();
        _tokenSource.Dispose();
        base.Dispose();
    }

    /// <param name="interval">Seconds; of 0 it is a frame.</param>
    private async Task InflictAsync(IDamageSource source, float interval, CancellationToken token)
    {
        while (!token.IsCancellationRequested && unit.Exists())
        {
            if (!unit.IsDestroyedOrDead)
                damageService.TakeDamage(source, unit, unit, Vector3.Zero);
            if (await Wait.Seconds(interval, token).OrCancelled())
                return;
        }
    }
}
