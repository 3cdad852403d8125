namespace Vortane.Core.UI.Hud;

/// <summary>Shows how much longer the local player's hero is stunned or trapped.</summary>
public interface ISpecialProgressBarsPanel
{
    void SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState);
    void RemoveObservableUnit();

    /// <param name="trap">The trap that holds the local player's hero.</param>
    void ShowProgressFor(ITrap trap);

    void HideProgressFor(ITrap trap);
}
