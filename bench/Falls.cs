using Vortane.Core.Battle.Shared.Unit;

namespace Bench;

/// <summary>How long a hero is down while team-mates are up who could help.</summary>
internal sealed class Falls(UnitNetwork hero, UnitNetwork[] team)
{
    private const float Healthy = 0.95f;

    private float? _since;
    private float _lastHealthy;

    /// <summary>The length in seconds of each fall after which the hero was revived.</summary>
    public List<float> Seconds { get; } = [];

    /// <summary>For each fall, how long the hero had been up since last having full health.</summary>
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
