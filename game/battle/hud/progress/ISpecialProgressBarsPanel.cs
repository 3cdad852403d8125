namespace Vortane.Core.UI.Hud;

/// <summary>Shows how long the own hero is still held up.</summary>
public interface ISpecialProgressBarsPanel
{
    void SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState);
    void RemoveObservableUnit();

    /// <param name="trap">It holds the own hero.</param>
    void ShowProgressFor(ITrap trap);

    void HideProgressFor(ITrap trap);
}
