namespace Vortane.Core.UI.Cards.Common;

/// <summary>What is known of something that a player is given.</summary>
public class RewardCardData : GenericCardData, IRarityCardData, IEquipmentTypeCardData, IHeroClassCardData, ICountableCardData
{
    public HeroClass? HeroClass { get; set; }
    public EquipmentType? EquipmentType { get; set; }
    public int? Count { get; set; }
    public EntityRarity? Rarity { get; set; }

    EquipmentType? IEquipmentTypeCardData.Type => EquipmentType;

    HeroClass? IHeroClassCardData.Class => HeroClass;
}
