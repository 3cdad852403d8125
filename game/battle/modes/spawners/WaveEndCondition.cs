namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>What ends a wave. With both flags, it first waits for the time, and then until all bots have fallen.</summary>
[Flags]
public enum WaveEndCondition
{
    KillAll = 1,
    WaitTime = 2,
}
