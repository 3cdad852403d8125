/*
 * Describes the first copy of a hero; the observer filters out later copies beforehand.
 */
namespace Vortane.Meta.Analytics.DTO.Hero;

public sealed record HeroReceivedEventData(string heroId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "HeroReceived";

    public Dictionary<string, object?> Parameters { get; } = new() { ["heroId"] = heroId, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
