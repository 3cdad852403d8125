/*
 * Turns a reward, known by its kind and id, into the data that a generic card shows. Create finds
 * the config through GetConfig and fills the fields by the config's type. A null count, equipment
 * type or hero class hides that part of the card. Interactable stays false, so the card cannot be
 * pressed unless the caller sets it.
 */
namespace Vortane.Core.UI.Cards.Common;

/// <summary>Collects the data of a reward for its card.</summary>
public sealed class RewardCardDataFactory(
    HeroService heroService, EquipmentService equipmentService, CurrencyService currencyService, IConfigCollection<RandomEntityConfig> randomEntityConfigCollection)
{
    public RewardCardData Create(EntityQuantity<IRewardable> entityQuantity) => Create(entityQuantity.Entity, entityQuantity.Quantity);

    /// <summary>
    /// Count is kept only for currencies and random entities: three of one hero give a null Count,
    /// and no number is shown. Equipment takes its rarity from the reward itself, the others from
    /// their config.
    /// </summary>
    public RewardCardData Create(IRewardable rewardable, int count) => GetConfig(rewardable) switch
    {
        CurrencyConfig currency => new() { Entity = currency, Rarity = currency.Rarity, Count = count },
        EquipmentItemConfig item => new()
        {
            Entity = item,
            EquipmentType = item.Type,
            HeroClass = item.IsClassItem ? item.HeroClass : null,
            Rarity = rewardable.Rarity,
        },
        HeroItemConfig hero => new() { Entity = hero, HeroClass = hero.Class, Rarity = hero.Rarity },
        RandomEntityConfig random => new() { Entity = random, Rarity = random.Rarity, Count = count },
        _ => throw new NotImplementedException(nameof(rewardable)),
    };

    /// <summary>
    /// The kind selects the collection in which the id is looked up; a kind without a case throws.
    /// </summary>
    private IEntityConfig GetConfig(IRewardable rewardable) => rewardable.Kind switch
    {
        EntityKind.Currency => currencyService.Configs[rewardable.Id],
        EntityKind.Equipment => equipmentService.Configs[rewardable.Id],
        EntityKind.Hero => heroService.Configs[rewardable.Id],
        EntityKind.Random => randomEntityConfigCollection[rewardable.Id],
        _ => throw new NotImplementedException("kind"),
    };
}
