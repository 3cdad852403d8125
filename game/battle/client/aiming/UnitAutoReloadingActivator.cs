namespace Vortane.Core.Battle.Client;

/// <summary>Reloads for the player when the magazine is empty.</summary>
public sealed class UnitAutoReloadingActivator : SceneComponent
{
    public void Init(UnitNetwork unit)
    {
    }
}
