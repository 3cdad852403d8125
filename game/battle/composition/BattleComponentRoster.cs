namespace Vortane.Core;

/// <summary>The templates that every battle needs.</summary>
public sealed class BattleComponentRoster : Asset
{
    [Authored] private UnitNetwork _unitNetworkTemplate = null!;
    [Authored] private SceneObject _networkControllerTemplate = null!;

    [Authored] private UnitViewVFX? _selectedUnitViewVFX;

    public UnitNetwork UnitNetworkTemplate => _unitNetworkTemplate;

    /// <summary>Carries the network controller and its transport.</summary>
    public SceneObject NetworkControllerTemplate => _networkControllerTemplate;

    /// <summary>Marks the units that the player's own can shoot at.</summary>
    public UnitViewVFX? SelectedUnitViewVFX => _selectedUnitViewVFX;
}
