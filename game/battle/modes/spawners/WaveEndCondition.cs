namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>With both, the time is waited first.</summary>
[Flags]
public enum WaveEndCondition
{
    KillAll = 1,
    WaitTime = 2,
}
