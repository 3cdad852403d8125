/*
 * Carries modifications from the server to all sides in a synced list and mirrors that list in a
 * local repository, which readers get through Modifications. Adding and removing touch only the
 * list; its Changed event then brings the repository up to date. Starting subscribes and takes
 * over what the list already holds, and stopping undoes both, so the two have to stay paired.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Changes to a unit's numbers that the battle itself makes, such as by cards. The server decides, and all sides
/// calculate with them.
/// </summary>
public sealed class UnitNetworkPropertyModifications : NetComponent
{
    private readonly SyncList<UnitPropertyModification> _syncedModifications = new();
    private readonly UnitPropertyModificationRepository _modificationLocalRepository = new();

    public IReadOnlyUnitPropertyModificationRepository Modifications => _modificationLocalRepository;

    public void AddModification(UnitPropertyModification modification)
    {
        if (CheckServer())
            _syncedModifications.Add(modification);
    }

    /// <summary>False when there is no equal one.</summary>
    public bool RemoveModification(UnitPropertyModification modification) => CheckServer() && _syncedModifications.Remove(modification);

    public void HandleModificationAddition(UnitPropertyModification modification) => _modificationLocalRepository.Apply(modification);

    public void HandleModificationRemoving(UnitPropertyModification modification) => _modificationLocalRepository.Cancel(modification);

    protected override void WhenServerStarts() => SharedInit();

    protected override void WhenServerStops() => SharedDeinit();

    protected override void WhenClientStarts()
    {
        // On a host the server's start does this. A second run would subscribe twice and apply
        // each modification twice.
        if (!IsServer)
            SharedInit();
    }

    protected override void WhenClientStops()
    {
        if (!IsServer)
            SharedDeinit();
    }

    private void SharedInit()
    {
        _syncedModifications.Changed += OnSyncedModificationsChanged;
        foreach (var modification in _syncedModifications)
            HandleModificationAddition(modification);
    }

    private void SharedDeinit()
    {
        _syncedModifications.Changed -= OnSyncedModificationsChanged;
        _modificationLocalRepository.Clear();
    }

    private void OnSyncedModificationsChanged(ListChange change, int index, UnitPropertyModification old, UnitPropertyModification now)
    {
        // A Set passes both tests: the old modification is cancelled first, then the new one
        // applied. Handling only one half would leave the repository out of step with the list.
        if (change is ListChange.Set or ListChange.RemoveAt)
            HandleModificationRemoving(old);
        if (change is ListChange.Add or ListChange.Insert or ListChange.Set)
            HandleModificationAddition(now);
    }
}
