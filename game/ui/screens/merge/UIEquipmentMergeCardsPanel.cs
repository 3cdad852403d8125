/*
 * Builds the list of item cards and turns clicks into changes of the shared
 * EquipmentMergeScreenData. A click changes only that selection; its SelectionItemsChanged event
 * then leads to UpdateCards, which recomputes each card's flags. Init must run before WhenStarted,
 * which subscribes to the shared data. A change of the filter or of the owned items isn't observed
 * here and needs a call to RebuildCards.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Lists the player's items and lets three equal ones be selected.</summary>
public sealed class UIEquipmentMergeCardsPanel : SceneComponent
{
    [Authored] private UIEquipmentMergeCardsContainer _cardsContainer = null!;
    [Authored] private Term _maxRarityReachedToastTerm;

    private EquipmentService _equipmentService = null!;
    private EquipmentSlotService _equipmentSlotService = null!;
    private EquipmentMergeService _equipmentMergeService = null!;
    private IToastService _toastService = null!;
    private UICardList<UIEquipmentItemMergeCard, EquipmentItemMergeCardData> _cards = null!;
    private EquipmentMergeScreenData _equipmentMergeScreenData = null!;

    public void Init(
        EquipmentService equipmentService, EquipmentSlotService equipmentSlotService, EquipmentMergeService equipmentMergeService, IToastService toastService,
        UIEquipmentItemMergeCardPool cardsPool, EquipmentMergeScreenData equipmentMergeScreenData)
    {
        (_equipmentService, _equipmentSlotService, _equipmentMergeService) = (equipmentService, equipmentSlotService, equipmentMergeService);
        (_toastService, _equipmentMergeScreenData) = (toastService, equipmentMergeScreenData);
        // The list attaches the click handler to its cards and detaches it through the second
        // callback, as the cards come from a pool.
        _cards = new(_cardsContainer, cardsPool, card => card.Clicked += OnCardClicked, card => card.Clicked -= OnCardClicked);
    }

    /// <summary>Items that can be merged come first.</summary>
    public void RebuildCards()
    {
        var items = _equipmentService.GetAll().ToArray();
        // Counted before filtering, for the whole inventory; the filter only decides which cards
        // are listed.
        var sameItems = CountSameItems(items);
        // Larger groups come first, then higher rarity, type order and id, so equal items keep a
        // fixed order between rebuilds. With three required, kinds owned 4, 3 and 1 times appear
        // in that order, and the first two are marked as possible merges.
        _cards.Fill(items
            .Where(item => _equipmentMergeScreenData.Filter is not { } type || item.Config.Type == type)
            .OrderByDescending(item => sameItems[item])
            .ThenByDescending(item => item.Rarity)
            .ThenBy(item => EquipmentSortUtil.TypeOrder[item.Config.Type])
            .ThenBy(item => item.Id, StringComparer.Ordinal)
            .Select(item => EquipmentItemMergeCardData.From(item) with
            {
                IsPossibleMerge = sameItems[item] >= EquipmentMergeService.RequiredMergeItems,
                IsEquipped = _equipmentSlotService.Get(item.Config.Type).EquipmentId == item.Id,
            }));
        // The new data has no selection flags yet; this adds them.
        UpdateCards();
    }

    /// <summary>Shows which items are selected, and which can still be selected.</summary>
    public void UpdateCards()
    {
        // Once enough items are selected, no further card is selectable.
        var isFull = _equipmentMergeScreenData.SelectedItems.Count >= EquipmentMergeService.RequiredMergeItems;
        var mainItem = _equipmentMergeScreenData.MainItem;
        foreach (var card in _cardsContainer)
        {
            // The data is a struct, so a changed copy is assigned back; IsPossibleMerge and
            // IsEquipped carry over from RebuildCards. With no main item, any item below its
            // maximum rarity can start a merge; after that CanMerge decides.
            card.Data = card.Data with
            {
                IsSelectionAvailable = !card.Data.IsMaxRarity && !isFull && (mainItem is null || _equipmentMergeService.CanMerge(mainItem, card.Data.Item)),
                IsSelected = _equipmentMergeScreenData.IsItemSelected(card.Data.Item),
            };
        }
    }

    public void Clear() => _cards.Clear();

    protected override void WhenStarted() => _equipmentMergeScreenData.SelectionItemsChanged += UpdateCards;

    protected override void WhenDestroyed()
    {
        // The data is null when the panel is destroyed without Init; there is then nothing to
        // detach or clear.
        if (_equipmentMergeScreenData is null)
            return;
        _equipmentMergeScreenData.SelectionItemsChanged -= UpdateCards;
        Clear();
    }

    /// <summary>
    /// For each item the number of equal ones, including itself. Counted by kind, because a player may own hundreds.
    /// </summary>
    private Dictionary<EquipmentItemModel, int> CountSameItems(EquipmentItemModel[] items)
    {
        var counts = new Dictionary<EquipmentItemModel, int>();
        foreach (var same in items.GroupBy(item => (item.Config, item.Rarity)))
        {
            var first = same.First();
            // Tests one item against itself, standing for the whole kind. A kind that can't merge
            // counts as 0 however many are owned, so it sorts behind the mergeable ones.
            var count = _equipmentMergeService.CanMerge(first, first) ? same.Count() : 0;
            foreach (var item in same)
                counts.Add(item, count);
        }

        return counts;
    }

    private void OnCardClicked(UIEquipmentItemMergeCard card)
    {
        // Tested first, because a selected card can still be flagged as selectable; otherwise a
        // second click wouldn't deselect it. A card that is blocked for a reason other than
        // maximum rarity ignores the click.
        if (card.Data.IsSelected)
            _equipmentMergeScreenData.RemoveSelectedItem(card.Data.Item);
        else if (card.Data.IsSelectionAvailable)
            _equipmentMergeScreenData.AddSelectedItem(card.Data.Item);
        else if (card.Data.IsMaxRarity)
            _toastService.Show(_maxRarityReachedToastTerm.ToString());
    }
}
