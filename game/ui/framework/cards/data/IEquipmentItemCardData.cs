namespace Vortane.Core.UI.Cards;

public interface IEquipmentItemCardData : ICardData
{
    EquipmentType Type { get; }

    /// <summary>None for what everybody can use.</summary>
    HeroClass? Class { get; }
}
