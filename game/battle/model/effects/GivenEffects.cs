namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Which effects a unit was given, by whom, and until when. The unit's own list shows one of each kind; only the server
/// knows which others were given and still last.
/// </summary>
internal sealed class GivenEffects
{
    /// <summary>The newest last. The end time is the one it was given with: the effect shown may last longer.</summary>
    private readonly List<(UnitEffectState State, float EndTime)> _given = [];

    public void Add(UnitEffectState state) => _given.Add((state, state.EndTime));

    /// <returns>Whether it was still listed.</returns>
    public bool Remove(UnitEffectState state) => _given.RemoveAll(given => given.State == state) > 0;

    /// <summary>Removes all effects with the same values, from any source.</summary>
    public void RemoveSame(UnitEffectState state) => _given.RemoveAll(given => IsSame(given.State, state));

    public void RemoveKind(UnitEffectTypes? type) => _given.RemoveAll(given => given.State.Config?.Type == type);

    public bool Has(UnitEffectState state, float now) => _given.Exists(given => given.State == state && given.EndTime >= now);

    public void Clear() => _given.Clear();

    public bool HasSame(UnitEffectState state) => _given.Exists(given => IsSame(given.State, state));

    /// <summary>The newest of its kind that still lasts.</summary>
    /// <param name="endTime">When the last effect with the same config ends.</param>
    public UnitEffectState? Newest(UnitEffectTypes? type, float now, out float endTime)
    {
        _given.RemoveAll(given => given.EndTime < now);
        var newest = _given.FindLast(given => given.State.Config?.Type == type).State;
        endTime = 0;
        foreach (var given in _given)
        {
            if (given.State.Config == newest?.Config)
                endTime = Math.Max(endTime, given.EndTime);
        }

        return newest;
    }

    private static bool IsSame(UnitEffectState a, UnitEffectState b) => a.Config == b.Config && a.Target == b.Target;
}
