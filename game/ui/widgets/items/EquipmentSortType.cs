namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>What a list of equipment is ordered by.</summary>
public enum EquipmentSortType
{
    Quality = 0,
    Type = 1,
    Level = 2,
}
