namespace Vortane.Core;

/// <summary>
/// What others already ask of panels that are still to come. Whoever builds one takes its interface out of here and gives
/// the mediator a field of its own.
/// </summary>
internal sealed class PanelsToCome : ISpecialProgressBarsPanel
{
    void ISpecialProgressBarsPanel.SetObservableUnit(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState) { }

    void ISpecialProgressBarsPanel.RemoveObservableUnit() { }
}
