using Vortane.Core.Battle.Shared.Unit;

namespace Bench;

/// <summary>How long a hero lies while friends stand who could help her up.</summary>
internal sealed class Falls(UnitNetwork hero, UnitNetwork[] team)
{
    private float? _since;

    /// <summary>Seconds, of each fall after which she stood again.</summary>
    public List<float> Seconds { get; } = [];

    public void Look(float now)
    {
        if (team.All(unit => unit.IsDestroyedOrDead))
            _since = null;
        else if (hero.IsDestroyedOrDead)
            _since ??= now;
        else if (_since is { } since)
        {
            Seconds.Add(now - since);
            _since = null;
        }
    }
}
