using System.Collections;

namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>
/// The weight of each rarity. It lists all of them, from None on; those that content leaves out have the weight 0.
/// </summary>
public sealed class RewardSourceRarityRoster : Asset, IReadOnlyList<WeightedItem<EntityRarity>>, INormalised
{
    [Authored] private List<WeightedItem<EntityRarity>> _rarities = [];

    /// <summary>Needed only for the draw. Players never get such a rarity, so no list of chances shows it.</summary>
    [field: Authored] public EntityRarity[] Unlisted { get; init; } = [];

    public int Count => _rarities.Count;

    public WeightedItem<EntityRarity> this[int index] => _rarities[index];

    public IEnumerator<WeightedItem<EntityRarity>> GetEnumerator() => _rarities.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void INormalised.Normalise(string address)
    {
        // Of several entries for the same rarity the first one is used.
        _rarities = [.. Enum.GetValues<EntityRarity>().Select(rarity => new WeightedItem<EntityRarity>(rarity, _rarities.Find(entry => entry.Item == rarity).Weight))];
        if (_rarities.Count(entry => entry.Weight > 0) < 2)
            throw new InvalidOperationException("needs at least two rarities with a weight above 0. With one alone the draw takes all of them as equally likely; give the next one a thousandth.");
    }
}
