namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On the server: reloads for a player when the magazine is empty. If the player's machine asked for it, the reload would
/// begin a round trip later.
/// </summary>
public sealed class UnitAutoReloadingActivator : SceneComponent
{
    private UnitNetwork _unit = null!;

    public void Init(UnitNetwork unit) => _unit = unit;

    protected override void FixedStep()
    {
        // The AI decides for itself.
        if (_unit.Exists() && !_unit.ControlledByAI && _unit.NeedsReload)
            _unit.UnitNetworkInput.ExecuteReloading();
    }
}
