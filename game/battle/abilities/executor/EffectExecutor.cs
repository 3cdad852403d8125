namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>
/// Runs one effect of an ability: its repeats one after the other, and in each repeat all places at the same time, each
/// after its own delay, with all targets there.
/// </summary>
public sealed class EffectExecutor(
    IImpactSource source, EffectData effectData, AffectApplier affectApplier, DurationCalculator durationCalculator,
    AffectedTargetsFinder affectedTargetsFinder, TargetPositionsFinder targetPositionsFinder)
{
    private CancellationTokenSource? _cts;

    public delegate void Event(string effectId, Vector3 position);

    /// <summary>The effect is going to strike at this position.</summary>
    public event Event? EffectActivatedInPosition;

    /// <summary>The effect strikes at this position.</summary>
    public event Event? EffectAffectingInPosition;

    /// <summary>A target there is being affected.</summary>
    public event Event? EffectAffectingTarget;

    /// <summary>The target has been affected completely.</summary>
    public event Event? EffectAffectedTarget;

    public string EffectId => effectData.Id;

    /// <summary>
    /// A second run at the same time replaces the token for interrupting: the first run can't be interrupted any more.
    /// </summary>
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
