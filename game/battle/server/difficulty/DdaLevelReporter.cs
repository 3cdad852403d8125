/*
 * Counts units by their tag as the watched collection reports them added or removed, and raises an
 * event after each change; Dispose ends the watch but leaves the count as it stands.
 */
namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>The level is the number of heroes in the battle, ally bots included.</summary>
public sealed class DdaLevelReporter : IDdaLevelReporter
{
    private readonly IDisposable _watch;

    public DdaLevelReporter(IObjectCollection<uint, UnitNetwork> unitCollection) => _watch = unitCollection.Watch(OnAdded, OnRemoved);

    public event Action? LevelIncreased;
    public event Action? LevelDecreased;

    public int DifficultyLevel { get; private set; }

    public void Dispose() => _watch.Dispose();

    private static bool IsPlayer(UnitNetwork unit) => unit.SceneObject.Tag == BattleUnitTypeHelper.Player;

    private void OnAdded(UnitNetwork unit)
    {
        if (!IsPlayer(unit))
            return;
        // Changed before the event is raised, because handlers such as DdaSystem read
        // DifficultyLevel back.
        DifficultyLevel++;
        LevelIncreased?.Invoke();
    }

    private void OnRemoved(UnitNetwork unit)
    {
        if (!IsPlayer(unit))
            return;
        DifficultyLevel--;
        LevelDecreased?.Invoke();
    }
}
