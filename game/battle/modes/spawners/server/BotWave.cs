namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>A wave for the present number of players.</summary>
/// <param name="Delay">The pause after it.</param>
/// <param name="BotConfigs">One bot for each entry, in this order.</param>
public sealed record BotWave(TimeSpan Delay, WaveEndCondition WaveEndCondition, TimeSpan WaveEndTime, IReadOnlyList<UnitConfig> BotConfigs);
