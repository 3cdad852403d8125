using System.Collections;

namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>How likely each rarity is. It lists all of them, from None on; those that content leaves out weigh nothing.</summary>
public sealed class RewardSourceRarityRoster : Asset, IReadOnlyList<WeightedItem<EntityRarity>>, INormalised
{
    [Authored] private List<WeightedItem<EntityRarity>> _rarities = [];

    /// <summary>There for the draw alone: it needs them, but nobody will ever see one, so no list of chances names them.</summary>
    [field: Authored] public EntityRarity[] Unlisted { get; init; } = [];

    public int Count => _rarities.Count;

    public WeightedItem<EntityRarity> this[int index] => _rarities[index];

    public IEnumerator<WeightedItem<EntityRarity>> GetEnumerator() => _rarities.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void INormalised.Normalise(string address)
    {
        // Of a rarity that stands there twice the first entry counts.
        _rarities = [.. Enum.GetValues<EntityRarity>().Select(rarity => new WeightedItem<EntityRarity>(rarity, _rarities.Find(entry => entry.Item == rarity).Weight))];
        if (_rarities.Count(entry => entry.Weight > 0) < 2)
            throw new InvalidOperationException("needs at least two rarities with a weight above 0. With one alone the draw takes all of them as equally likely; give the next one a thousandth.");
    }
}
