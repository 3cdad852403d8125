namespace Vortane.Core;

/// <summary>Switches its object off when the game runs against certain services, such as the live ones.</summary>
public sealed class NetworkModeObjectDeactivator : SceneComponent
{
    [Authored] private List<NetworkMode> _deactivatingModes = [];

    private Preferences? _preferences;

    [Inject]
    public void Constructor(Preferences preferences)
    {
        _preferences = preferences;
        TryDeactivate();
    }

    protected override void WhenEnabled() => TryDeactivate();

    private void TryDeactivate()
    {
        if (_preferences is not null && _deactivatingModes.Contains(_preferences.NetworkMode))
            SceneObject.Active = false;
    }
}
