/*
 * Ties the card list, the selection preview, the filter and the result windows to one shared
 * EquipmentMergeScreenData and to the merge service. The merge button hands the selection to the
 * service and the auto-merge button lets it choose by itself. Results come back through
 * MergeCompleted, which clears the selection, rebuilds the cards and shows what was made.
 * WhenEnabled refreshes the cards and the auto-merge button, while the subscriptions are made once
 * in WhenStarted.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>The workshop: three equal items become a better one.</summary>
[UIScreenTemplate("UIEquipmentMergeScreen")]
public sealed class UIEquipmentMergeScreen : UIScreen
{
    [Authored] private UIButton _mergeButton = null!;
    [Authored] private UIButton _autoMergeButton = null!;
    [Authored] private UIEquipmentMergeCardsPanel _cardsPanel = null!;
    [Authored] private UIEquipmentMergePrepareResultPanel _prepareResultPanel = null!;
    [Authored] private UIEquipmentMergeFilterPanel _filterPanel = null!;
    [Authored] private UIEquipmentMergeSingleResultPanel _singleResultPanel = null!;
    [Authored] private UIRewardsDisplayModal _rewardDisplayModal = null!;

    /// <summary>
    /// Created here and handed to the cards panel and the preview panel, so that both work on the
    /// same selection.
    /// </summary>
    private readonly EquipmentMergeScreenData _equipmentMergeScreenData = new();
    private InventoryFacade _inventoryFacade = null!;
    private EquipmentMergeService _mergeService = null!;

    /// <summary>The panels get everything they need here, before any of them starts.</summary>
    [Inject]
    public void ComponentConstructor(
        InventoryFacade inventoryFacade, EquipmentService equipmentService, EquipmentSlotService equipmentSlotService, EquipmentMergeService mergeService, IToastService toastService,
        UIEquipmentItemMergeCardPool cardsPool)
    {
        (_inventoryFacade, _mergeService) = (inventoryFacade, mergeService);
        _cardsPanel.Init(equipmentService, equipmentSlotService, mergeService, toastService, cardsPool, _equipmentMergeScreenData);
        _prepareResultPanel.Init(inventoryFacade, mergeService, _equipmentMergeScreenData);
    }

    /// <summary>
    /// The state is a snapshot of what the service reports, so this has to be called again whenever
    /// the items may have changed.
    /// </summary>
    public void UpdateAutoMergeButtonState() => _autoMergeButton.IsInteractable = _mergeService.HasPotentialMerge();

    /// <summary>Also when the player comes back from the shop, where items may have changed.</summary>
    protected override void WhenEnabled()
    {
        _cardsPanel.RebuildCards();
        UpdateAutoMergeButtonState();
    }

    protected override void WhenStarted()
    {
        // Starts disabled, because OnSelectionItemsChanged sets the state only once the selection
        // changes.
        _mergeButton.IsInteractable = false;
        _mergeButton.Clicked.Add(OnMergeButtonClicked);
        _autoMergeButton.Clicked.Add(_mergeService.MergeAll);
        _rewardDisplayModal.Hide();
        _rewardDisplayModal.CloseClicked += OnRewardDisplayModalCloseClicked;
        // Has to come before the first Show, which reads the slot level from the inventory.
        _singleResultPanel.Init(_inventoryFacade);
        _singleResultPanel.SceneObject.Active = false;
        _filterPanel.FilterChanged += OnFilterPanelFilterChanged;
        _equipmentMergeScreenData.SelectionItemsChanged += OnSelectionItemsChanged;
        _mergeService.MergeCompleted += OnMergeCompleted;
    }

    /// <summary>
    /// The service comes from outside and could keep calling a destroyed screen, whereas the
    /// selection data belongs to this screen.
    /// </summary>
    protected override void WhenDestroyed() => _mergeService.MergeCompleted -= OnMergeCompleted;

    /// <summary>
    /// The single result panel casts Entity back to an equipment config and reads Rarity without a
    /// null check, so both have to be set here.
    /// </summary>
    private static RewardCardData CardOf(EquipmentItemModel item) => new()
    {
        Entity = item.Config,
        EquipmentType = item.Config.Type,
        HeroClass = item.Config.IsClassItem ? item.Config.HeroClass : null,
        Rarity = item.Rarity,
    };

    private void OnSelectionItemsChanged() => _mergeButton.IsInteractable = _equipmentMergeScreenData.SelectedItems.Count >= EquipmentMergeService.RequiredMergeItems;

    private void OnMergeButtonClicked() => _mergeService.Merge(_equipmentMergeScreenData.SelectedItems);

    private void OnFilterPanelFilterChanged(EquipmentType? filterType)
    {
        // Stored before the rebuild, so that the cards panel finds the new filter in the shared
        // data.
        _equipmentMergeScreenData.Filter = filterType;
        UpdateAutoMergeButtonState();
        _cardsPanel.RebuildCards();
    }

    private void OnMergeCompleted(IReadOnlyList<EquipmentItemModel> items)
    {
        UpdateAutoMergeButtonState();
        // The selection may still hold items that went into the merge, so it is emptied before the
        // cards are rebuilt.
        _equipmentMergeScreenData.ClearSelectedItems();
        _cardsPanel.RebuildCards();
        var cards = items.Select(CardOf).ToArray();
        // Matches exactly one result; several results go to the modal instead.
        if (cards is [var only])
            _singleResultPanel.Show(only);
        // A single item is shown in its own panel; this window is only used for its sound and for closing.
        _rewardDisplayModal.Show(cards.Length == 1 ? [] : cards);
    }

    /// <summary>
    /// Both windows are open after a single merge, so closing the modal also has to hide the panel.
    /// </summary>
    private void OnRewardDisplayModalCloseClicked() => _singleResultPanel.SceneObject.Active = false;
}
