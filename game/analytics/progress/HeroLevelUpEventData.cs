/*
 * Describes a hero's level-up; heroId is the config's identifier, as HeroServiceAnalyticsObserver
 * passes it.
 */
namespace Vortane.Meta.Analytics.DTO.Hero;

public sealed record HeroLevelUpEventData(string heroId, int level, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "HeroLevelUp";

    public Dictionary<string, object?> Parameters { get; } = new() { ["heroId"] = heroId, ["level"] = level, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
