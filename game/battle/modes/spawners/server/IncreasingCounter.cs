/*
 * Counts one step per call and may go past its limit, since nothing stops it there.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>Counts up to a limit.</summary>
public sealed class IncreasingCounter(int limit)
{
    public int Limit { get; } = limit;

    public int Current { get; private set; }

    public bool IsElapsed => Current >= Limit;

    public void Increase() => Current++;

    public void Reset() => Current = 0;
}
