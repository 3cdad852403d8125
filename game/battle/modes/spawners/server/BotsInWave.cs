/*
 * Keeps bots in one list and derives the counts from their present state at each read, so a death
 * needs no update here. Fallen bots stay listed until Remove or Clear.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <inheritdoc/>
public sealed class BotsInWave : IBotsInWave
{
    private readonly List<UnitNetwork> _bots = [];

    public bool IsWaveExist => _bots.Count > 0;

    /// <summary>
    /// Also true for an empty list, 0 of 0, so waiting for it ends even if no bot was spawned.
    /// </summary>
    public bool IsWaveKilled => DeadBotsCount == TotalBotsCount;

    /// <summary>Whether nothing is left of them, not even a fallen one.</summary>
    public bool IsWaveRemoved => _bots.TrueForAll(bot => !bot.Exists());

    public int DeadBotsCount
    {
        get
        {
            var count = 0;
            foreach (var bot in _bots)
            {
                if (bot.IsDestroyedOrDead)
                    count++;
            }

            return count;
        }
    }

    /// <summary>
    /// Of 5 bots with 2 fallen, 3 are left; BotSpawner subtracts this from its limit to find the
    /// room for more.
    /// </summary>
    public int AliveBotsCount => TotalBotsCount - DeadBotsCount;

    public int TotalBotsCount => _bots.Count;

    /// <summary>
    /// The list itself, not a copy, so it must not be changed while a caller goes through it.
    /// </summary>
    public IReadOnlyList<UnitNetwork> Bots => _bots;

    public void Add(UnitNetwork bot) => _bots.Add(bot);

    public void AddRange(IEnumerable<UnitNetwork> bots) => _bots.AddRange(bots);

    public void Remove(UnitNetwork bot) => _bots.Remove(bot);

    public void Clear() => _bots.Clear();
}
