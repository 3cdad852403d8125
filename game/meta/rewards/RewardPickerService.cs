namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Draws what a case or a beaten robot gives. It grants nothing.</summary>
public sealed class RewardPickerService(IRandom random)
{
    /// <summary>Draws while the result is enumerated, and again at each enumeration: enumerate it once.</summary>
    public IEnumerable<EntityQuantity<IRewardable>> Pick(RewardSourceConfig source)
    {
        foreach (var currency in source.Currencies)
            yield return new(currency.Entity, currency.Quantity);
        if (source.RandomEntity is { Entity: { } entity, Quantity: var quantity })
            yield return new(entity, quantity);
        foreach (var roster in source.EquipmentRosters)
        {
            if (TryPick(roster, out var reward))
                yield return new(reward);
        }
    }

    /// <summary>Draws a rarity, then an item of that rarity, or of the next lower one that has any item.</summary>
    public bool TryPick(RewardSourceEquipmentRoster equipmentRoster, [NotNullWhen(true)] out IRewardable? reward)
    {
        reward = null;
        if (!TryPick(equipmentRoster.Rarities, out EntityRarity drawn))
            return false;
        for (var rarity = (int)drawn; rarity >= (int)EntityRarity.None; rarity--)
        {
            if (TryPick(equipmentRoster.Equipment, (EntityRarity)rarity, out reward))
                return true;
        }

        return false;
    }

    public bool TryPick(IReadOnlyList<WeightedItem<EquipmentItemConfig>> items, EntityRarity rarity, [NotNullWhen(true)] out IRewardable? reward)
    {
        var possible = items.Where(item => item.Item.Rarity <= rarity && rarity <= item.Item.MaxRarity).ToArray();
        reward = TryPick(possible, out EquipmentItemConfig? equipment) ? new RewardableEquipment { Equipment = equipment, Rarity = rarity } : null;
        return reward is not null;
    }

    /// <summary>
    /// The draw begins at the smallest weight instead of 0, so the rarest comes out a little rarer than written. With a
    /// single weight above 0 all entries are equally likely; content with such a list is refused.
    /// </summary>
    /// <returns>For a value, such as a rarity, false only for an empty list.</returns>
    public bool TryPick<T>(IReadOnlyList<WeightedItem<T>> items, [NotNullWhen(true)] out T? reward)
    {
        reward = default;
        if (items.Count == 0)
            return false;
        // The last item's share is shorter by the smallest weight, because the shares begin there instead of at 0.
        // Shuffling spreads that over all items.
        var shuffled = items.ToArray();
        shuffled.Shuffle();
        var sum = 0f;
        var smallest = float.MaxValue;
        foreach (var item in shuffled)
        {
            sum += item.Weight;
            if (item.Weight > 0)
                smallest = Math.Min(smallest, item.Weight);
        }

        if (random.WeightedList(shuffled, random.Range(smallest, sum), smallest, item => item.Weight) is { } picked)
            reward = picked.Item;
        return reward is not null;
    }
}
