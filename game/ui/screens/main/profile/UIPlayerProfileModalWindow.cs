/*
 * Fills the profile with the selected hero, the equipment and a list of avatar cards, and lets the
 * player choose an avatar in two steps. A click on an unlocked card only sets _highlightedAvatar,
 * which is previewed; SelectAvatar then passes it to the player service. After either step the
 * cards are refreshed through DataOf, and the preview and button through ShowAvatarChoice. Show
 * resets the highlight to the stored avatar.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>How the player appears to others: name, avatar, and the hero for battle.</summary>
public sealed class UIPlayerProfileModalWindow : UIModalWindow
{
    [Authored] private Button _nicknameEditButton = null!;
    [Authored] private UIButton _selectAvatarButton = null!;
    [Authored] private UIPlayerAvatar _playerAvatar = null!;
    [Authored] private UINicknameEditModalWindow _nicknameEditModal = null!;
    [Authored] private UIEquipmentSlotCollection _equipmentSlots = null!;
    [Authored] private UnitPreviewController _previewController = null!;
    [Authored] private UIHeroPanel _heroPanel = null!;
    [Authored] private UIEquipmentItemInfoModal _equipmentItemInfoModal = null!;
    [Authored] private LocalText _avatarUnlockConditionParams = null!;
    [Authored] private TemplatePoolConfig<UIAvatarCard, ReferencePoolConfig> _avatarCardPoolConfig = null!;

    /// <summary>
    /// Holds the cards currently taken from the pool, so they can be updated in place and given
    /// back later.
    /// </summary>
    private readonly Dictionary<PlayerAvatarConfig, UIAvatarCard> _avatarCards = [];
    private readonly UnitPropertiesProviderFactory _propsProviderFactory = new();
    private ScenePool<UIAvatarCard> _avatarCardsPool = null!;
    private PlayerService _playerService = null!;
    private InventoryFacade _inventoryFacade = null!;
    private PlayerAvatarConfig? _highlightedAvatar;

    /// <summary>
    /// False when the highlighted avatar is already the stored one. With none stored, the right
    /// side is null and a highlighted avatar can be selected.
    /// </summary>
    private bool CanSelectAvatar => _highlightedAvatar is not null && _highlightedAvatar.Id != _playerService.GetSelectedAvatar()?.Id;

    [Inject]
    public void Constructor(ITemplateFactory templateFactory, PlayerService playerService, InventoryFacade inventoryFacade, TickableJobService tickableJobService)
    {
        (_playerService, _inventoryFacade) = (playerService, inventoryFacade);
        _heroPanel.Init(inventoryFacade, tickableJobService);
        _equipmentItemInfoModal.Init(inventoryFacade);
        foreach (var slot in _equipmentSlots.GetAll())
        {
            slot.Init(inventoryFacade);
            slot.Clicked += ShowItem;
        }

        _avatarCardsPool = new ScenePool<UIAvatarCard>(new DiTemplateInstanceProvider<UIAvatarCard>(_avatarCardPoolConfig.TemplateSource, templateFactory), _avatarCardPoolConfig.PoolConfig);
    }

    public override void Show()
    {
        base.Show();
        // Without a selected hero, the hero panel, preview and slots keep their previous content.
        if (_inventoryFacade.GetSelectedHero() is { } hero)
            ShowHero(hero);
        // Has to be set before the cards are created, because DataOf marks the highlighted card
        // from it.
        _highlightedAvatar = _playerService.GetSelectedAvatar();
        // Not an avatar that was only looked at last time.
        _playerAvatar.ShowAvatar();
        CreateAvatarCards();
        ShowAvatarChoice();
    }

    protected override void WhenStarted()
    {
        _selectAvatarButton.Clicked.Add(SelectAvatar);
        _nicknameEditButton.Clicked.Add(_nicknameEditModal.Show);
        // Closing the nickname window runs Show again, whether or not the name changed, so Show
        // must bear repeated calls.
        _nicknameEditModal.Hidden.Add(Show);
    }

    /// <summary>
    /// The pool is created in Constructor, so it is null if the window is destroyed before
    /// injection.
    /// </summary>
    protected override void WhenDestroyed() => _avatarCardsPool?.Dispose();

    private void ShowHero(HeroItemModel hero)
    {
        var equipped = _inventoryFacade.GetEquippedItems().ToArray();
        var unit = hero.Config.Config!;
        // Rarity comes from the item's model, but the level from the equipped entry around it.
        _heroPanel.SetData(hero, _propsProviderFactory.Create(unit, hero.Level, [.. equipped.Select(item => new EquipmentDto(item.Model.Config, item.Model.Rarity, item.Level))]));
        _previewController.ResetRotation();
        _previewController.ShowUnit(unit);
        _previewController.ShowUnitWeapon(_inventoryFacade.FindEquippedRangeWeapon() ?? unit.DefaultWeapon);
        foreach (var slot in _equipmentSlots.GetAll())
            slot.SetData(_inventoryFacade.GetSlot(slot.Type), _inventoryFacade.GetSlotEquipment(hero, slot.Type));
    }

    private void ShowItem(UIEquipmentSlot slot)
    {
        if (_inventoryFacade.GetSelectedHero() is { } hero && _inventoryFacade.GetSlotEquipment(hero, slot.Type) is { } item)
            _equipmentItemInfoModal.Show(hero, slot.Slot, item);
    }

    private void CreateAvatarCards()
    {
        foreach (var card in _avatarCards.Values)
        {
            // A released card can be handed out again by Get; a handler left on it would make one
            // click run Highlight twice.
            card.Clicked -= Highlight;
            _avatarCardsPool.Release(card);
        }

        _avatarCards.Clear();
        // False sorts before true, so unlocked avatars come first, and the stable sort keeps the
        // configured order within each half. A locked, B open, C locked, D open gives B, D, A, C.
        foreach (var avatar in _playerService.Config.Avatars.OrderBy(_playerService.IsAvatarLocked))
        {
            var card = _avatarCardsPool.Get();
            // A reused card may sit anywhere among its siblings; moving each to the end in turn
            // makes the display follow the sorted order.
            card.Transform.ToLastSibling();
            card.Clicked += Highlight;
            card.Data = DataOf(avatar);
            _avatarCards.Add(avatar, card);
        }
    }

    private AvatarCardData DataOf(PlayerAvatarConfig avatar)
    {
        var isLocked = _playerService.IsAvatarLocked(avatar);
        return new(avatar, avatar.Id == _playerService.GetSelectedAvatar()?.Id, avatar.Id == _highlightedAvatar?.Id, !isLocked && !_playerService.IsAvatarViewed(avatar), isLocked);
    }

    private void UpdateAvatarCards()
    {
        // Changes the data without sorting again, since neither highlighting nor selecting affects
        // the order.
        foreach (var (avatar, card) in _avatarCards)
            card.Data = DataOf(avatar);
    }

    private void Highlight(UIAvatarCard card)
    {
        var avatar = card.Data.Config;
        // A locked avatar shows its unlock condition in place of the select button. The highlight
        // stays as it was, so the next ShowAvatarChoice returns to the earlier choice.
        if (card.Data.IsLocked)
        {
            _selectAvatarButton.SceneObject.Active = false;
            _avatarUnlockConditionParams.SceneObject.Active = true;
            _avatarUnlockConditionParams.Set("HERO_NAME", avatar.Hero.Name.Name, translate: true);
            return;
        }

        _highlightedAvatar = avatar;
        // Must precede the card update: DataOf asks the service whether the avatar was viewed, and
        // would otherwise leave the card marked as new.
        _playerService.SetAvatarViewed(avatar);
        UpdateAvatarCards();
        ShowAvatarChoice();
    }

    private void SelectAvatar()
    {
        // Also guarantees that _highlightedAvatar isn't null below.
        if (!CanSelectAvatar)
            return;
        _playerService.SelectAvatar(_highlightedAvatar!.Id);
        UpdateAvatarCards();
        ShowAvatarChoice();
    }

    private void ShowAvatarChoice()
    {
        // With nothing highlighted, the picture set by UIPlayerAvatar.ShowAvatar stays, which may
        // be the hero's.
        if (_highlightedAvatar is not null)
            _playerAvatar.SetAvatar(_highlightedAvatar.Icon);
        _avatarUnlockConditionParams.SceneObject.Active = false;
        _selectAvatarButton.SceneObject.Active = true;
        _selectAvatarButton.IsInteractable = CanSelectAvatar;
    }
}
