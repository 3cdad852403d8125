/*
 * Checks how a reward derives its id, kind, rarity and quantity from the entity it wraps. One test
 * overrides an item's rarity and tries values outside the limits; the other compares a reward
 * holding a currency pack with one holding a plain currency and one holding nothing.
 */
namespace Vortane.Tests.Rewards;

public sealed class RewardableEntityQuantityTests
{
    private readonly EquipmentItemConfig _vest = new() { Id = "vest", Rarity = EntityRarity.Common, MaxRarity = EntityRarity.Epic };

    [Fact]
    public void ItemIsGrantedInTheRarityThatIsAskedFor()
    {
        var reward = new RewardableEntityQuantity<RewardableEntityConfig>(_vest) { OverrideRarity = EntityRarity.Rare, Quantity = 2 };
        Assert.Equal(("vest", EntityKind.Equipment, EntityRarity.Rare), (reward.Entity.Id, reward.Entity.Kind, reward.Entity.Rarity));
        // Enumerating the reward repeats the item once per unit of its quantity.
        Assert.Equal([_vest, _vest], reward);

        // The allowed range runs from the item's own rarity to its highest, here Common to Epic,
        // so Legendary is one step too far.
        var refusal = Assert.Throws<ArgumentOutOfRangeException>(() => reward.OverrideRarity = EntityRarity.Legendary);
        Assert.Contains("Override rarity must be in range of 'Common, Uncommon, Rare, Epic'", refusal.Message);
        Assert.Throws<ArgumentException>(() => reward.Quantity = 0);
    }

    [Fact]
    public void OnlyAPackGrowsWithTheMissions()
    {
        var coins = new CurrencyConfig { Id = "coins", Rarity = EntityRarity.Common };
        var pack = new RewardConfig { Item = new CurrencyPackConfig { Id = "pack", Currency = coins }, Rarity = EntityRarity.Rare };
        // Id and kind come from the currency inside the pack, but the rarity is the reward's own:
        // Rare, although the coins are Common.
        Assert.Equal(("coins", EntityKind.Currency, EntityRarity.Rare, true), (pack.Id, pack.Kind, pack.Rarity, pack.UseCountMultiplier));
        Assert.False(new RewardConfig { Item = coins }.UseCountMultiplier);
        Assert.Equal(("", EntityKind.Currency), (new RewardConfig().Id, new RewardConfig().Kind));
    }
}
