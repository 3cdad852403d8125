namespace Vortane.Core;

/// <summary>
/// Makes a hero collect what it touches. Switching it switches its object; everything within reach is caught again when
/// it is switched on. Robots never collect, so theirs stay off.
/// </summary>
public abstract class UnitCollector : SceneComponent, IEnabling
{
    [Authored, Fill(From.Parents, inactive: true)] private UnitNetwork? _unit;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher _catcher = null!;

    private bool _isWanted = true;

    public bool IsEnabled => SceneObject.ActiveInScene;

    protected UnitNetwork? Unit => _unit ??= GetAbove<UnitNetwork>(inactive: true);

    public void Enable()
    {
        Switch(true);
        // If it was on already, it may accept now what it has refused before.
        CollectAll();
    }

    public void Disable() => Switch(false);

    protected override void WhenCreated()
    {
        if (Unit is { } unit)
            unit.UnitNetworkState.Initialized += OnInitialized;
    }

    protected override void WhenStarted()
    {
        _catcher.Caught.Add(OnCaught);
        CollectAll();
    }

    protected override void WhenDisabled() => _catcher.LoseAllObjects();

    protected override void WhenDestroyed()
    {
        _catcher.Caught.Remove(OnCaught);
        if (Unit is { } unit)
            unit.UnitNetworkState.Initialized -= OnInitialized;
    }

    /// <summary>On the server, for a player's unit.</summary>
    protected abstract void Collect(UnitNetwork unit, Collider collider);

    private void Switch(bool isWanted)
    {
        _isWanted = isWanted;
        SceneObject.Active = isWanted && Unit is not { UnitNetworkState.IsInitialized: true, UnitType: BattleUnitType.Bot };
    }

    /// <summary>A pooled unit may have been a robot before and be a hero now.</summary>
    private void OnInitialized(UnitNetworkState state) => Switch(_isWanted);

    private void CollectAll()
    {
        foreach (var collider in _catcher.Objects.ToArray())
            OnCaught(collider);
    }

    private void OnCaught(Collider collider)
    {
        if (Unit is { IsServer: true, UnitType: BattleUnitType.Player } unit)
            Collect(unit, collider);
    }
}
