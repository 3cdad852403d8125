/*
 * Runs the affects of an effect on one target through the handler registered for each type. The
 * public ApplyAsync starts one private run per affect and waits for them together; each run awaits
 * its handler before the next repeat, and ends early on cancellation or once source or target is
 * gone.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>
/// Applies all affects of an effect to one target: different affects at the same time, the repeats of each one after
/// the other.
/// </summary>
public sealed class AffectApplier(
    IReadOnlyDictionary<EffectAffectData.AffectType, IAffectHandler> affectHandlers, PlayerCollectionDecorator playerCollection)
{
    public Task ApplyAsync(IEnumerable<EffectAffectData> affectData, IImpactSource source, IImpactTarget target, CancellationToken cancellationToken) =>
        Wait.All([.. affectData.Select(affect => ApplyAsync(affect, source, target, cancellationToken))]);

    private async Task ApplyAsync(EffectAffectData affect, IImpactSource source, IImpactTarget target, CancellationToken cancellationToken)
    {
        // Counted once before the first repeat, so players who join or leave later don't change
        // it.
        var repeats = CalcRepeatsCount(affect.RepeatsPerTarget);
        var handler = affectHandlers[affect.Type];
        for (var i = 0; i < repeats && !cancellationToken.IsCancellationRequested && source.Exists() && target.Exists(); i++)
            await handler.HandleAsync(affect, source, target, new(repeats, i), cancellationToken);
    }

    private int CalcRepeatsCount(CountData countData)
    {
        var count = countData.Type switch
        {
            CountData.CountType.Exact => countData.ExactCount,
            CountData.CountType.ByPlayers => playerCollection.Count,
            _ => throw new ArgumentOutOfRangeException(nameof(CountData.CountType), countData.Type, null),
        };
        if (!countData.UseLimits)
            return count;
        // With limits 2 to 4, a count of 1 becomes 2, 3 stays 3 and 6 becomes 4.
        return count < countData.Limits.Min ? countData.Limits.Min : Math.Min(count, countData.Limits.Max);
    }
}
