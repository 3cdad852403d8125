namespace Vortane.Core;

/// <summary>Keeps its object out of the game where the program runs against certain services, such as the players' own.</summary>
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
