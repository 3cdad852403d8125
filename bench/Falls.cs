using Vortane.Core.Battle.Shared.Unit;

namespace Bench;

/// <summary>How long a hero lies while friends stand who could help her up.</summary>
internal sealed class Falls(UnitNetwork hero, UnitNetwork[] team)
{
    private const float Healthy = 0.95f;

    private float? _since;
    private float _lastHealthy;

    /// <summary>Seconds, of each fall after which she stood again.</summary>
    public List<float> Seconds { get; } = [];

    /// <summary>How long she stood after she was last healthy, at each fall.</summary>
    public List<float> Stood { get; } = [];

    public void Look(float now)
    {
        if (!hero.IsDestroyedOrDead && hero.UnitNetworkState.Health >= Healthy * hero.UnitNetworkState.MaxHealth)
            _lastHealthy = now;
        if (team.All(unit => unit.IsDestroyedOrDead))
            _since = null;
        else if (hero.IsDestroyedOrDead && _since is null)
        {
            _since = now;
            Stood.Add(now - _lastHealthy);
        }
        else if (!hero.IsDestroyedOrDead && _since is { } since)
        {
            Seconds.Add(now - since);
            _since = null;
        }
    }
}
