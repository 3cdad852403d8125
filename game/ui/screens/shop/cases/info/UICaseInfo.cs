/*
 * Fills a window with two cards for each rarity of a case: a heading with the chance, then a card
 * with the items. SetCard takes both from pools and remembers them in two lists, from which the
 * next SetCard gives them back before it fills the window again. Hiding keeps the cards and only
 * resets the scroll position.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Shows the contents of a case with their probabilities, the rarest first.</summary>
public sealed class UICaseInfo : UIModalWindow
{
    [Authored] private LocalText _headerLocalize = null!;
    [Authored] private ScrollView _scroll = null!;
    [Authored] private UiRect _content = null!;

    private readonly List<UICaseExcludeChanceCard> _excludeChanceCards = [];
    private readonly List<UICaseRarityContentCard> _rarityContentCards = [];
    private UICaseExcludeChanceCardPool _excludeChanceCardPool = null!;
    private UICaseRarityContentCardPool _rarityContentCardPool = null!;
    private CaseOffersService _caseOffersService = null!;
    private RewardPickerService _rewardPickerService = null!;

    [Inject]
    public void Constructor(
        UICaseExcludeChanceCardPool excludeChanceCardPool, UICaseRarityContentCardPool rarityContentCardPool, CaseOffersService caseOffersService, RewardPickerService rewardPickerService)
    {
        _excludeChanceCardPool = excludeChanceCardPool;
        _rarityContentCardPool = rarityContentCardPool;
        _caseOffersService = caseOffersService;
        _rewardPickerService = rewardPickerService;
    }

    public void SetCard(UICaseOfferCard card)
    {
        Clear();
        _headerLocalize.Term = card.NameLocalize.Term;
        // Uses the first roster from which a reward can be picked; First throws if there is none.
        var roster = _caseOffersService.GetOfferConfig(card.Data.OfferId).Reward.EquipmentRosters.First(roster => _rewardPickerService.TryPick(roster, out _));
        // Entries of one rarity are merged, so weights 1 and 3 count as 4. Weightless and unlisted
        // rarities drop out before the total is taken, so the chances shown add up to 1.
        var rarities = roster.Rarities.Where(rarity => rarity.Weight > 0 && !roster.Rarities.Unlisted.Contains(rarity.Item)).GroupBy(rarity => rarity.Item, rarity => rarity.Weight).ToArray();
        var total = rarities.Sum(rarity => rarity.Sum());
        foreach (var rarity in rarities.OrderByDescending(rarity => rarity.Key))
        {
            var chance = rarity.Sum() / total;
            var heading = _excludeChanceCardPool.Get();
            heading.SceneObject.SetParent(_content.SceneObject, keepWorld: false);
            // A reused card may still have an earlier place among its siblings. Moving each one to
            // the end keeps a heading directly above its items.
            heading.Transform.ToLastSibling();
            heading.Data = new CaseExcludeChanceCardData(rarity.Key, chance);
            _excludeChanceCards.Add(heading);
            var items = _rarityContentCardPool.Get();
            items.SceneObject.SetParent(_content.SceneObject, keepWorld: false);
            items.Transform.ToLastSibling();
            items.Data = new CaseRarityContentCardData(rarity.Key, chance, roster.Equipment);
            _rarityContentCards.Add(items);
        }
    }

    public override void Hide()
    {
        base.Hide();
        _scroll.Position = new Vector2(0, 1);
    }

    private void Clear()
    {
        _excludeChanceCardPool.ReleaseAll(_excludeChanceCards);
        _rarityContentCardPool.ReleaseAll(_rarityContentCards);
    }
}
