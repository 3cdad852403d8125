namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

public enum UnitPropertyMeasure
{
    Units = 0,

    /// <summary>A share of the value itself: 0.1 is 10 %.</summary>
    Portion = 1,
}
