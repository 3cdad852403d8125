namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>The level is the number of heroes in the battle, ally bots included.</summary>
public sealed class DdaLevelReporter : IDdaLevelReporter
{
    private readonly IObjectCollection<uint, UnitNetwork> _unitCollection;

    public DdaLevelReporter(IObjectCollection<uint, UnitNetwork> unitCollection)
    {
        _unitCollection = unitCollection;
        _unitCollection.Added += OnAdded;
        _unitCollection.Removed += OnRemoved;
        foreach (var unit in _unitCollection.Values)
            OnAdded(unit);
    }

    public event Action? LevelIncreased;
    public event Action? LevelDecreased;

    public int DifficultyLevel { get; private set; }

    public void Dispose()
    {
        _unitCollection.Added -= OnAdded;
        _unitCollection.Removed -= OnRemoved;
    }

    private static bool IsPlayer(UnitNetwork unit) => unit.SceneObject.Tag == BattleUnitTypeHelper.Player;

    private void OnAdded(UnitNetwork unit)
    {
        if (!IsPlayer(unit))
            return;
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
