namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>
/// Hurts the unit at once and then at each interval, but not at its very end. The damage is attributed to the unit
/// itself.
/// </summary>
public sealed class UnitInflictDamageEffectModel : UnitEffectModel
{
    /// <summary>In seconds, less than a step of the clock: allows for rounding errors in sums of steps.</summary>
    private const float Moment = 0.01f;

    private readonly UnitNetwork _unit;
    private readonly IDamageService _damageService;
    private readonly DamageSourceDTO _source;

    public UnitInflictDamageEffectModel(UnitEffectState state, UnitNetwork unit, IDamageService damageService) : base(state)
    {
        (_unit, _damageService) = (unit, damageService);
        var config = state.Config!;
        _source = new(config.IsAbsoluteValue ? config.Value : config.Value * unit.UnitNetworkState.MaxHealth, config.DamageType, 1);
    }

    protected override void OnTick()
    {
        var soon = CurrentTime + Moment;
        if (soon < State.NextDamage || soon > State.EndTime)
            return;
        State.NextDamage = CurrentTime + State.Config!.Interval;
        if (!_unit.IsDestroyedOrDead)
            _damageService.TakeDamage(_source, _unit, _unit, Vector3.Zero);
    }
}
