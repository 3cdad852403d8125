/*
 * Synchronises the streak as a list of kills, whose length is the count. The server appends and
 * clears, and list changes become StreakCountChanged once the server or client side has started.
 * StreakReset comes from ResetStreak alone, so it is raised just on the server.
 */
namespace Vortane.Core.Network.Shared.KillStreak;

/// <inheritdoc cref="IReadOnlyKillStreakState"/>
public sealed class KillStreakState : NetComponent, IReadOnlyKillStreakState
{
    private readonly SyncList<KillStreakData> _streakDatas = new();

    public event Action? StreakReset;
    public event Action<KillStreakData>? StreakCountChanged;

    public int StreakCount => _streakDatas.Count;

    public void AddCount(uint netId, float deathTime)
    {
        if (CheckServer())
            _streakDatas.Add(new(netId, deathTime));
    }

    public void ResetStreak()
    {
        if (!CheckServer())
            return;
        _streakDatas.Clear();
        StreakReset?.Invoke();
    }

    protected override void WhenServerStarts() => Initialize();

    protected override void WhenClientStarts()
    {
        // A host initialises in WhenServerStarts; doing it here too would report the kills in the
        // list twice.
        if (IsClientOnly)
            Initialize();
    }

    protected override void WhenDestroyed() => _streakDatas.Changed -= OnChanged;

    private void Initialize()
    {
        // Removing the handler first leaves one subscription even if the object starts again.
        _streakDatas.Changed -= OnChanged;
        _streakDatas.Changed += OnChanged;
        // Kills already in the list are replayed by hand. With 5 of them the event is raised 5
        // times, while StreakCount reads 5 each time.
        foreach (var kill in _streakDatas.ToArray())
            StreakCountChanged?.Invoke(kill);
    }

    private void OnChanged(ListChange op, int index, KillStreakData oldKill, KillStreakData newKill)
    {
        // Clearing the list raises nothing here, so subscribers do not learn from this event that
        // the count fell to 0.
        if (op is ListChange.Add or ListChange.Set or ListChange.Insert)
            StreakCountChanged?.Invoke(newKill);
    }
}
