namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>With both flags, the time comes first.</summary>
[Flags]
public enum WaveEndCondition
{
    KillAll = 1,
    WaitTime = 2,
}
