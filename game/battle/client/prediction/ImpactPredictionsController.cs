namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>
/// Shows the local player what an ability will do, in place of the weapon's sight: while it is aimed, and partly while
/// it is cast.
/// </summary>
public sealed class ImpactPredictionsController(UnitNetwork unit, WeaponSight weaponSight, AreaRandom areaRandom) : IDisposable
{
    private readonly AffectAreaPredictionViewFactory _affectAreaFactory = new();
    private readonly ImpactAffectPredictionViewFactory _impactAffectFactory = new(areaRandom);

    /// <summary>One for each effect, by the ability's identifier.</summary>
    private readonly Dictionary<string, ImpactEffectPredictionViewAggregate[]> _viewAggregates = [];

    private readonly Dictionary<string, Timer> _impactExecutionTimers = [];

    /// <summary>Makes all views for the unit's present abilities.</summary>
    public void Init()
    {
        foreach (var impact in unit.ImpactRoster?.AllImpacts ?? [])
        {
            if (impact.Data.Config is { } config)
                _viewAggregates.TryAdd(config.Id, [.. config.Effects.Select(CreateAggregate)]);
        }
    }

    public void Show(ImpactConfig? impactConfig)
    {
        if (impactConfig is null)
            return;
        foreach (var aggregate in _viewAggregates.GetValueOrDefault(impactConfig.Id, []))
            aggregate.Show();
        weaponSight.SetActive(false);
    }

    public void Hide(ImpactConfig? impactConfig)
    {
        if (impactConfig is not null && _viewAggregates.TryGetValue(impactConfig.Id, out var aggregates))
            Hide(aggregates);
    }

    /// <summary>Shows them for the duration of the cast, from now on.</summary>
    public void ShowAtExecution(ImpactConfig? impactConfig)
    {
        if (impactConfig is null || !_viewAggregates.TryGetValue(impactConfig.Id, out var aggregates))
            return;
        if (_impactExecutionTimers.Remove(impactConfig.Id, out var running))
            running.Dispose();
        var timer = _impactExecutionTimers[impactConfig.Id] = new(impactConfig.CastDuration, ignoreTimeScale: false);
        timer.Elapsed += () =>
        {
            _impactExecutionTimers.Remove(impactConfig.Id);
            Hide(aggregates);
            timer.Dispose();
        };
        foreach (var aggregate in aggregates)
            aggregate.ShowAtExecution();
        weaponSight.SetActive(false);
        timer.Start();
    }

    public void Dispose()
    {
        foreach (var aggregate in _viewAggregates.Values.SelectMany(aggregates => aggregates))
            aggregate.Dispose();
        _viewAggregates.Clear();
        foreach (var timer in _impactExecutionTimers.Values)
            timer.Dispose();
        _impactExecutionTimers.Clear();
    }

    private void Hide(ImpactEffectPredictionViewAggregate[] aggregates)
    {
        foreach (var aggregate in aggregates)
            aggregate.Hide();
        // A downed hero has no sight; it returns when the hero gets up.
        weaponSight.SetActive(!unit.UnitNetworkState.IsDead);
    }

    private ImpactEffectPredictionViewAggregate CreateAggregate(EffectData effect)
    {
        var area = effect.AffectAreaData;
        var affects = effect.AffectData
            .Where(affect => affect.Prediction.View is not null)
            .Select(affect => new EffectPredictionViewData(_impactAffectFactory.Create(unit, affect), affect.Prediction.VisibleAtExecution));
        return new(
            [.. affects],
            area.Prediction.View is null ? null : new(_affectAreaFactory.Create(unit, area), area.Prediction.VisibleAtExecution));
    }
}
