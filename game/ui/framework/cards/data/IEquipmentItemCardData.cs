namespace Vortane.Core.UI.Cards;

public interface IEquipmentItemCardData : ICardData
{
    EquipmentType Type { get; }

    /// <summary>None for items that all heroes can use.</summary>
    HeroClass? Class { get; }
}
