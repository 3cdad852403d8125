namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>Bots that belong together; destroyed ones count as dead.</summary>
public interface IBotsInWave
{
    bool IsWaveKilled { get; }
    int DeadBotsCount { get; }
    int AliveBotsCount { get; }
    int TotalBotsCount { get; }
    IReadOnlyList<UnitNetwork> Bots { get; }
}
