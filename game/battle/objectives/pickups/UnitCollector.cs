namespace Vortane.Core;

/// <summary>
/// Lets a hero collect what he walks into. Switching it switches its object; whatever lies in its reach then is caught
/// anew when it is switched on again. Robots never collect, so theirs stay off.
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
        // Where it was on already, what it has refused may be his now.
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

    /// <summary>A pooled unit may be a hero now and have been a robot before.</summary>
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
