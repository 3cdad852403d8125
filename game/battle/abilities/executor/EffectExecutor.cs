namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>
/// Runs one effect of an ability: its repeats one after the other, and in each all places side by side, each after its own
/// delay, and all who are affected there.
/// </summary>
public sealed class EffectExecutor(
    IImpactSource source, EffectData effectData, AffectApplier affectApplier, DurationCalculator durationCalculator,
    AffectedTargetsFinder affectedTargetsFinder, TargetPositionsFinder targetPositionsFinder)
{
    private CancellationTokenSource? _cts;

    public delegate void Event(string effectId, Vector3 position);

    /// <summary>It will strike there.</summary>
    public event Event? EffectActivatedInPosition;

    /// <summary>It strikes there.</summary>
    public event Event? EffectAffectingInPosition;

    /// <summary>Somebody there is affected.</summary>
    public event Event? EffectAffectingTarget;

    /// <summary>All has happened to him.</summary>
    public event Event? EffectAffectedTarget;

    public string EffectId => effectData.Id;

    /// <summary>A second run beside a first one takes over the means to interrupt: the first one can't be any more.</summary>
    public async Task ExecuteAsync()
    {
        _cts = new CancellationTokenSource();
        var token = _cts.Token;
        var repeats = effectData.RepeatsData;
        for (var i = 0; i < repeats.RepeatsCount && !token.IsCancellationRequested; i++)
        {
            await Wait.All([.. targetPositionsFinder.Find(effectData).Select(position => ExecuteInPositionAsync(position, token))]);
            if (!token.IsCancellationRequested && i < repeats.RepeatsCount - 1)
                await Wait.Seconds(repeats.RepeatDelay.TotalSeconds, token);
        }
    }

    public void Interrupt()
    {
        if (_cts is not { } cts)
            return;
        _cts = null;
        cts.Cancel();
        cts.Dispose();
    }

    private async Task ExecuteInPositionAsync(Vector3 position, CancellationToken token)
    {
        var sourcePosition = source.SceneObject?.Transform.Position ?? position;
        EffectActivatedInPosition?.Invoke(EffectId, position);
        var delay = durationCalculator.CalcEffectDelay(effectData.ActivationData, sourcePosition, position);
        if (delay != TimeSpan.Zero)
            await Wait.Seconds(delay.TotalSeconds, token);
        var targets = affectedTargetsFinder.Find(effectData, position);
        EffectAffectingInPosition?.Invoke(EffectId, position);
        await Wait.All([.. targets.Select(target => AffectAsync(target, token))]);
    }

    private async Task AffectAsync(IImpactTarget target, CancellationToken token)
    {
        var position = target.Position;
        EffectAffectingTarget?.Invoke(EffectId, position);
        await affectApplier.ApplyAsync(effectData.AffectData, source, target, token);
        EffectAffectedTarget?.Invoke(EffectId, position);
    }
}
