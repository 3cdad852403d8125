/*
 * Checks the final numbers of a hero that the factory builds from a unit config, a level, items
 * and, in one test, a repository of cards. Levels and items bring modifications, which fold into
 * values such as Health, while impacts and the weapon are chosen from the configs. Rifle and
 * Numbered build the content for these tests. The expected values are worked out by hand, so a
 * change to the folding or to the choice of rarities shows up here.
 */
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitProperty;
using static Vortane.Meta.Features.Inventory.Hero.Service.Properties.UnitPropertyOp;

namespace Vortane.Tests.Battle;

public sealed class UnitPropertiesProviderTests
{
    private const UnitPropertyMeasure Portion = UnitPropertyMeasure.Portion;

    private readonly UnitPropertiesProviderFactory _factory = new();

    [Fact]
    public void LevelsAddUpAndBringAbilities()
    {
        var (strike, better) = (new ImpactConfig { Id = "strike" }, new ImpactConfig { Id = "strike-2" });
        var unit = new UnitConfig
        {
            Health = 1000,
            ImpactRoster = new() { Ultimate = new() { Config = strike } },
            UpgradeTable = new()
            {
                Levels =
                [
                    new(),
                    new() { Properties = [new(Add, Health, 0.1f, Portion)] },
                    new()
                    {
                        Properties = [new(Add, Health, 50)], AreImpactsUpgrading = true,
                        UpgradingImpactRoster = new() { Ultimate = new() { Config = better }, Abilities = [new(), new(), new() { Config = strike, Cooldown = TimeSpan.FromSeconds(3) }] },
                    },
                    new() { Properties = [new(Set, Health, 1)] },
                ],
            },
        };

        using var hero = _factory.Create(unit, level: 2, []);
        // Levels up to index 2 count: (1000 + 50) * 1.1 = 1155. The last level would set health to
        // 1 and must stay out.
        Assert.Equal(1155, hero.Health, 0.01f);
        Assert.Equal((better, TimeSpan.FromSeconds(3)), (hero.Impacts.Ultimate.Config, hero.Impacts.Abilities[2].Cooldown));
        // The hero gets the better ultimate, but the config it was built from must keep the old
        // one, as other heroes may be built from it.
        Assert.Equal(strike, unit.Impacts.Ultimate.Config);
        Assert.Null(hero.RangeWeapon);
    }

    [Fact]
    public void ItemsGiveTheBestOfTheirRarities()
    {
        var vest = new EquipmentItemConfig
        {
            Id = "vest",
            RarityProperties = Numbered(
                new() { PersistentProperty = new(new(Add, Defense, 10)) },
                new() { PersistentProperty = new(new(Add, Defense, 20), LevelValueStep: 1), MainProperty = new(new(Add, MoveSpeed, 0.05f, Portion)) },
                new() { PersistentProperty = new(new(Add, Health, 5)) },
                new() { PersistentProperty = new(new(Add, Defense, 100)) }),
        };

        using var hero = _factory.Create(new UnitConfig { Health = 100, Defense = 1, Speed = 10 }, level: 0, [new(vest, EntityRarity.Rare, 2)]);
        // The four entries get the rarities 1 to 4, and a rare item reaches the third. Defense is
        // 1 + 20 + 2 * 1 = 23: the second entry replaces the 10 of the first instead of adding to
        // it. Health gains 5 from the third, speed 5 % from the second, and the 100 of the fourth
        // is out of reach.
        Assert.Equal((105, 23, 10.5f), (hero.Health, hero.Defense, hero.Speed));
    }

    [Fact]
    public void WeaponGrowsWithItsRarityAndWithCards()
    {
        var rifle = Rifle("rifle", damage: 40, new EquipmentRarityPropertiesConfig { MainProperty = new(new(Add, RangeDamage, 0.1f, Portion), LevelValueStep: 0.02f) });
        var unit = new UnitConfig { Health = 1, DefaultWeapon = Rifle("old", damage: 7) };
        var cards = new UnitPropertyModificationRepository();

        // Two weapons are given, and the first one counts: the second would do 1000 damage.
        using (var hero = _factory.Create(unit, cards, level: 0, [new(rifle, EntityRarity.Common, 3), new(Rifle("second", damage: 1000), EntityRarity.Common, 0)]))
        {
            // Level 3 raises the portion to 0.1 + 3 * 0.02 = 0.16, and 40 * 1.16 = 46.4.
            Assert.Equal(46.4f, hero.RangeWeapon!.GetDamage(0), 0.001f);
            // At maximum range the damage is halved.
            Assert.Equal(23.2f, hero.RangeWeapon.GetDamage(10), 0.001f);
            // The card is applied after the hero was created, and its weapon must take it into
            // account: 46.4 * 1.5 = 69.6.
            cards.Apply(new(Multiply, RangeDamage, 1.5f));
            Assert.Equal(69.6f, hero.RangeWeapon.GetDamage(0), 0.001f);
        }

        // The next hero shares this repository. With the card left in it, the default weapon would
        // do 10.5 damage instead of 7.
        cards.Clear();
        using var bare = _factory.Create(unit, cards, level: 0, []);
        Assert.Equal((7, "old"), (bare.RangeWeapon!.GetDamage(0), bare.RangeWeapon.Id));
    }

    private static RangeWeaponConfig Rifle(string id, float damage, params EquipmentRarityPropertiesConfig[] rarities) => new()
    {
        Id = id,
        Damage = damage,
        MaxDistance = 10,
        DamageByDistanceMultiplier = new(new(0, 1), new(1, 0.5f)),
        RarityProperties = Numbered(rarities),
    };

    /// <summary>Numbers them as content does.</summary>
    private static EquipmentRarityPropertiesConfig[] Numbered(params EquipmentRarityPropertiesConfig[] rarities)
    {
        // The lowest rarity number given is 1, so the place in the array plus one is the rarity.
        // The configs are changed in place, and the same array is returned.
        for (var i = 0; i < rarities.Length; i++)
            rarities[i].SetRarity((EntityRarity)(i + 1));
        return rarities;
    }
}
