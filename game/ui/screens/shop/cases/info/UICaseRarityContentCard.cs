/*
 * Splits the chance of a rarity among the items of a case, and shows each item on a pooled card of
 * its own.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>All items of a case, in one rarity.</summary>
public sealed class UICaseRarityContentCard : UICard<CaseRarityContentCardData>
{
    private readonly List<UICaseItemProbabilityCard> _cards = [];
    private UICaseItemProbabilityCardPool _cardsPool = null!;

    [Inject]
    public void Constructor(UICaseItemProbabilityCardPool cardsPool) => _cardsPool = cardsPool;

    protected override void UpdateLayout()
    {
        _cardsPool.ReleaseAll(_cards);
        // Repeated items are merged into one card with their summed weight.
        var items = Data.equipmentItemConfigs.Where(item => item.Weight > 0).GroupBy(item => item.Item, item => item.Weight).ToArray();
        var total = items.Sum(item => item.Sum());
        foreach (var item in items)
        {
            var card = _cardsPool.Get();
            card.SceneObject.SetParent(SceneObject, keepWorld: false);
            // Within a rarity of chance 0.2, weights 1 and 3 give 0.05 and 0.15.
            card.Data = new CaseItemProbabilityCardData(item.Key, Data.rarity, item.Sum() / total * Data.chance);
            _cards.Add(card);
        }
    }
}
