/*
 * Groups the battle's mines by host and gives each to that host's destroyer, which is made at the
 * first mine and kept until Dispose. The collection's events drive it, so a mine needs its host id
 * before it is added, and must keep it until it is removed.
 */
namespace Vortane.Core.Network.Server;

/// <summary>When a unit plants new mines, its old ones are removed, so that no player can cover the ground with them.</summary>
public sealed class OldUnitMineDestroyHandler : IDisposable
{
    private readonly Dictionary<uint, OldUnitMineDestroyer> _destroyers = [];
    private readonly IReadOnlyObjectCollection<uint, IMine> _mines;
    private readonly OldUnitMineDestroyerFactory _destroyerFactory;

    public OldUnitMineDestroyHandler(OldUnitMineDestroyerFactory destroyerFactory, IReadOnlyObjectCollection<uint, IMine> mines)
    {
        _destroyerFactory = destroyerFactory;
        _mines = mines;
        _mines.Added += Add;
        _mines.Removed += Remove;
    }

    public void Dispose()
    {
        _mines.Added -= Add;
        _mines.Removed -= Remove;
        foreach (var destroyer in _destroyers.Values)
            destroyer.Dispose();
        _destroyers.Clear();
    }

    private void Add(IMine mine)
    {
        // Mines without an owner have id 0 and share one destroyer.
        var hostId = mine.State.HostUnitId;
        if (!_destroyers.TryGetValue(hostId, out var destroyer))
            _destroyers[hostId] = destroyer = _destroyerFactory.Create(hostId);
        // This can destroy older mines at once, so Remove may be called for them while Add is
        // still running.
        destroyer.Add(mine);
    }

    private void Remove(IMine mine)
    {
        if (_destroyers.TryGetValue(mine.State.HostUnitId, out var destroyer))
            destroyer.Remove(mine);
    }
}
