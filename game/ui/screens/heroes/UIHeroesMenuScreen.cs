/*
 * Shows the heroes, slots, equipment and tokens, and turns clicks into calls on the inventory.
 * Constructor builds the card lists, WhenStarted prepares the panels and subscribes to their
 * events, and Fill draws the screen for the selected hero. Later changes mostly run through
 * Refresh, which makes the change first and then redraws from the models. The state they share is
 * _highlightedHeroItemCard: CurrentHero is that card's hero, or the selected hero if no card is
 * highlighted, and the slots, panels and equipment lists follow it. Upgrades and exchanges check
 * the payment first and redirect to the shop if something is missing.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>
/// Where heroes grow: who there is, what they wear, what they can do. It decides what is shown and what each button
/// does; the rules are the inventory's. A player who can't pay is led to where the currency is sold.
/// </summary>
[UIScreenTemplate("UIHeroesMenuScreen")]
public sealed class UIHeroesMenuScreen : UIScreen
{
    [Authored] private UIEquipmentSlotCollection _slots = null!;
    [Authored] private UIEquipmentSortButton _sortButton = null!;
    [Authored] private Button _workshopButton = null!;
    [Authored] private UIEquipmentCardsContainer _currentClassEquipmentContainer = null!;
    [Authored] private UIEquipmentCardsContainer _otherClassEquipmentContainer = null!;
    [Authored] private UITokenCardsContainer _equipmentTokensContainer = null!;
    [Authored] private UITokenCardsContainer _heroFragmentsContainer = null!;
    [Authored] private UIHeroCardsContainer _heroesContainer = null!;
    [Authored] private ScrollView _equipmentScroll = null!;
    [Authored] private UnitPreviewController _previewController = null!;
    [Authored] private UIHeroPanel _heroPanel = null!;
    [Authored] private UIEquipmentItemInfoModal _equipmentItemInfoModal = null!;
    [Authored] private UIEquipmentItemsCompareModal _equipmentItemsCompareModal = null!;
    [Authored] private UIRewardsDisplayModal _rewardsModal = null!;
    [Authored] private UIHeroRewardDisplayModal _heroRewardModal = null!;
    [Authored] private UIHeroFragmentExchangeModal _heroFragmentExchangeModal = null!;
    [Authored] private UIHeroRankUpgradePanel _rankUpgradePanel = null!;
    [Authored] private UIHeroRanksInfoPanel _ranksInfoPanel = null!;
    [Authored] private UIHeroAbilitiesPanel _abilitiesPanel = null!;
    [Authored] private UIHeroStatUpdatePopup _statPopup = null!;
    [Authored] private UIHeroItemCard _selectedHeroItemCard = null!;
    [Authored] private UIHeroesMenuTab _equipmentTabToggle = null!;
    [Authored] private SoundClip _rankUpgradeAudioClip = null!;
    [Authored] private SoundClip _slotUpgradeAudioClip = null!;
    [Authored] private SoundClip _equipItemAudioClip = null!;
    [Authored] private Term _notCurrentHeroEquipmentTerm;
    [Authored] private Term _heroWillBeAvailableSoonTerm;
    [Authored] private Term _selectedHeroLosesItemTerm;

    private readonly UnitPropertiesProviderFactory _propsProviderFactory = new();
    private InventoryFacade _inventory = null!;
    private HeroService _heroService = null!;
    private CurrencyService _currencyService = null!;
    private HeroItemFactory _heroItemFactory = null!;
    private IToastService _toastService = null!;
    private ITooltipService _tooltipService = null!;
    private IUIService _uiService = null!;
    private AudioService _audioService = null!;
    private TickableJobService _jobService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private GachaService _gachaService = null!;
    private UICardList<UIEquipmentItemCard, EquipmentItemCardData> _currentClassEquipment = null!;
    private UICardList<UIEquipmentItemCard, EquipmentItemCardData> _otherClassEquipment = null!;
    private UICardList<UIEquipmentTokenCard, EquipmentTokenCardData> _equipmentTokens = null!;
    private UICardList<UIEquipmentTokenCard, EquipmentTokenCardData> _heroFragments = null!;
    private UICardList<UIHeroItemCard, HeroItemCardData> _heroes = null!;
    /// <summary>
    /// Null means that the player is looking at the selected hero. The card belongs to _heroes, so
    /// FillHeroes clears this field before it fills the list anew; otherwise CurrentHero could
    /// follow a card that has been given another hero.
    /// </summary>
    private UIHeroItemCard? _highlightedHeroItemCard;
    /// <summary>
    /// Set at the end of WhenStarted, once the panels have had their Init and the first Fill is
    /// done.
    /// </summary>
    private bool _started;

    /// <summary>The hero that the player is looking at, owned or not.</summary>
    public HeroItemModel CurrentHero => _highlightedHeroItemCard?.Data.Hero ?? SelectedHero;

    public ScrollView EquipmentScroll => _equipmentScroll;

    public UIEquipmentItemInfoModal EquipmentItemInfoModal => _equipmentItemInfoModal;

    /// <summary>Items that the hero could wear, but doesn't.</summary>
    public UIEquipmentCardsContainer CurrentClassEquipmentContainer => _currentClassEquipmentContainer;

    public UIEquipmentSlotCollection EquipmentSlots => _slots;

    public UIHeroPanel HeroPanel => _heroPanel;

    public UIHeroesMenuTab EquipmentTabToggle => _equipmentTabToggle;

    /// <summary>
    /// Asks the inventory at each use, so the answer can change as soon as SelectHero has run. Code
    /// that needs the former hero, such as Choose, has to read it before.
    /// </summary>
    private HeroItemModel SelectedHero => _inventory.GetSelectedHero() ?? throw new InvalidOperationException("The player has no hero.");

    [Inject]
    public void Constructor(
        InventoryFacade inventory, HeroService heroService, CurrencyService currencyService, HeroItemFactory heroItemFactory, UIEquipmentItemCardPool itemCardPool,
        UIEquipmentTokenCardPool tokenCardPool, UIHeroItemCardPool heroCardPool, IToastService toastService, ITooltipService tooltipService, IUIService uiService,
        AudioService audioService, TickableJobService jobService, RewardCardDataFactory rewardCardDataFactory, GachaService gachaService)
    {
        _inventory = inventory;
        _heroService = heroService;
        _currencyService = currencyService;
        _heroItemFactory = heroItemFactory;
        _toastService = toastService;
        _tooltipService = tooltipService;
        _uiService = uiService;
        _audioService = audioService;
        _jobService = jobService;
        _rewardCardDataFactory = rewardCardDataFactory;
        _gachaService = gachaService;
        // The second lambda undoes what the first one did. Both equipment lists draw on the same
        // pool, so a card that kept its handler could call OnEquipmentClicked twice for one click
        // after its next use.
        _currentClassEquipment = new(_currentClassEquipmentContainer, itemCardPool, card => card.Clicked += OnEquipmentClicked, card => card.Clicked -= OnEquipmentClicked);
        _otherClassEquipment = new(_otherClassEquipmentContainer, itemCardPool, card => card.Clicked += OnEquipmentClicked, card => card.Clicked -= OnEquipmentClicked);
        _equipmentTokens = new(_equipmentTokensContainer, tokenCardPool, card => card.Clicked += OnTokenClicked, card => card.Clicked -= OnTokenClicked);
        _heroFragments = new(_heroFragmentsContainer, tokenCardPool, card => card.Clicked += OnFragmentClicked, card => card.Clicked -= OnFragmentClicked);
        _heroes = new(_heroesContainer, heroCardPool, card => card.Clicked += OnHeroClicked, card => card.Clicked -= OnHeroClicked);
    }

    protected override void WhenStarted()
    {
        // The sort type and the Init calls have to come before Fill: FillEquipment reads the type,
        // and the hero and abilities panels use the services they get here as soon as they are
        // given a hero.
        _sortButton.Type = EquipmentSortType.Quality;
        _equipmentItemInfoModal.Init(_inventory);
        _equipmentItemsCompareModal.Init(_inventory);
        _heroPanel.Init(_inventory, _jobService);
        _ranksInfoPanel.Init();
        _abilitiesPanel.Init(_heroService);
        foreach (var slot in _slots.GetAll())
        {
            slot.Init(_inventory);
            slot.Clicked += OnSlotClicked;
        }

        _equipmentItemInfoModal.EquipClicked += Equip;
        _equipmentItemInfoModal.UnequipClicked += Unequip;
        _equipmentItemInfoModal.SwapClicked += Equip;
        // Both upgrades share the payment check, the sound and the redraw in UpgradeSlot; what
        // differs is the inventory method passed in.
        _equipmentItemInfoModal.UpgradeClicked += item => UpgradeSlot(item, _inventory.UpgradeSlot);
        _equipmentItemInfoModal.FastUpgradeClicked += item => UpgradeSlot(item, _inventory.FastUpgradeSlot);
        _equipmentItemsCompareModal.SwapClicked += Equip;
        _heroFragmentExchangeModal.ExchangeClicked += ExchangeFragments;
        _rankUpgradePanel.UpgradeClicked += hero => UpgradeHero(hero, _rankUpgradeAudioClip);
        _sortButton.Clicked += _ => Sort();
        _heroPanel.UpgradeClicked += OnUpgradeClicked;
        _heroPanel.ChooseClicked += Choose;
        _heroPanel.FindClicked += Find;
        _heroPanel.BuyClicked += Buy;
        _workshopButton.Clicked.Add(() => _uiService.ShowAsync<UIEquipmentMergeScreen>().Forget());
        Fill();
        // Subscribed after the first Fill, which has already drawn the heroes. WhenDestroyed has
        // to remove both handlers, or the service would go on calling a destroyed screen.
        _heroService.Added += OnHeroesChanged;
        _heroService.Deleted += OnHeroesChanged;
        _started = true;
    }

    /// <summary>After another screen anything may have changed, so it starts again with the selected hero.</summary>
    protected override void WhenEnabled()
    {
        // Enabling before WhenStarted must not draw, because the panels have no services yet.
        // WhenStarted does the first Fill itself.
        if (_started)
            Fill();
    }

    protected override void WhenDestroyed()
    {
        _heroService.Added -= OnHeroesChanged;
        _heroService.Deleted -= OnHeroesChanged;
        _currentClassEquipment.Clear();
        _otherClassEquipment.Clear();
        _equipmentTokens.Clear();
        _heroFragments.Clear();
        _heroes.Clear();
    }

    // ---- what is shown

    private void Fill()
    {
        // Cleared before anything is drawn, since UpdateSlots and FillEquipment read CurrentHero.
        // With an old highlight they would show the items of one hero beside the panels of
        // another.
        _highlightedHeroItemCard = null;
        UpdateSlots();
        ShowSelectedHero();
        FillEquipment();
        FillTokens();
        FillHeroes();
    }

    private void ShowSelectedHero()
    {
        ShowHero(SelectedHero);
        _selectedHeroItemCard.Data = HeroItemCardData.From(SelectedHero, isAvailable: true, isSelected: true, isHighlighted: false, priceCurrency: null);
    }

    private void ShowHero(HeroItemModel hero)
    {
        // The preview is changed here and not in ShowPanels, so a Refresh that keeps the same hero
        // leaves the unit and its rotation alone.
        ShowPanels(hero);
        _previewController.ResetRotation();
        _previewController.ShowUnit(hero.Config.Config);
        // The cast binds before the fallback: an empty slot, or an item whose config is no
        // IRangeWeapon, gives null, and then the hero's default weapon is shown.
        _previewController.ShowUnitWeapon(_inventory.GetSlotEquipment(hero, EquipmentType.RangeWeapon)?.Config as IRangeWeapon ?? hero.Config.Config?.DefaultWeapon);
    }

    private void ShowPanels(HeroItemModel hero)
    {
        // The provider is disposed right after SetData, so the panel has to take its numbers
        // during that call and must not keep the provider.
        using (var properties = PropertiesOf(hero))
            _heroPanel.SetData(hero, properties);
        _ranksInfoPanel.SetData(hero);
        _abilitiesPanel.SetData(hero);
    }

    /// <summary>
    /// Combines the hero's config and level with the items equipped for the hero's class, so the
    /// result is a snapshot that later changes call for anew. The caller has to dispose it. The
    /// hero needs a Config.Config; OnHeroClicked turns away clicks on heroes without one.
    /// </summary>
    private UnitPropertiesProvider PropertiesOf(HeroItemModel hero) => _propsProviderFactory.Create(
        hero.Config.Config!, hero.Level, [.. _inventory.GetEquippedItemsFiltered(hero.Config.Class).Select(item => new EquipmentDto(item.Model.Config, item.Model.Rarity, item.Level))]);

    private void UpdateSlots()
    {
        var hero = CurrentHero;
        // The slot is looked up by type alone, but the item in it depends on the hero as well. The
        // item is null if this hero wears nothing there.
        foreach (var slot in _slots.GetAll())
            slot.SetData(_inventory.GetSlot(slot.Type), _inventory.GetSlotEquipment(hero, slot.Type));
    }

    private void FillEquipment()
    {
        var heroClass = CurrentHero.Config.Class;
        var slots = _inventory.GetAllSlots().ToArray();
        // Equipped items are already visible in the slots, so they are left out of the list for
        // the hero's class. With items 1, 2 and 3 fitting and 2 equipped, the cards are 1 and 3.
        // The list for other classes is not filtered this way.
        var equippedIds = _inventory.GetEquippedItemsFiltered(heroClass).Select(item => item.Model.Id).ToHashSet();
        _currentClassEquipment.Fill(CardsOf(_inventory.GetEquipmentsForHeroClass(heroClass).Where(item => !equippedIds.Contains(item.Id))));
        _otherClassEquipment.Fill(CardsOf(_inventory.GetEquipmentsExceptHeroClass(heroClass)));

        IEnumerable<EquipmentItemCardData> CardsOf(IEnumerable<EquipmentItemModel> items) => EquipmentSortUtil.Sort(items, slots, _sortButton.Type).Select(EquipmentItemCardData.From);
    }

    private void Sort()
    {
        FillEquipment();
        // What comes first now may be out of sight.
        _equipmentScroll.Stop();
        _equipmentScroll.Position = new Vector2(0, 1);
    }

    private void FillTokens()
    {
        _equipmentTokens.Fill(CardsOf(_inventory.GetEquipmentTokens()));
        _heroFragments.Fill(CardsOf(_currencyService.GetAll().Where(currency => currency.Config is HeroFragmentTokenConfig)));

        // Currencies with a count of zero get no card, so a card disappears at the next fill once
        // the last token is spent.
        static IEnumerable<EquipmentTokenCardData> CardsOf(IEnumerable<CurrencyModel> currencies) => currencies.Where(currency => currency.Count > 0).Select(EquipmentTokenCardData.From);
    }

    private void FillHeroes()
    {
        _highlightedHeroItemCard = null;
        // Made an array because it is read twice, by Except and by Sort. The others are the
        // configured heroes that the player lacks: with configs A, B and C and B owned, models are
        // created for A and C so that they can have cards too.
        var owned = _inventory.GetAllAvailableHeroes().ToArray();
        var others = _heroService.Configs.Keys.Except(owned.Select(hero => hero.Config.Id)).Select(id => _heroItemFactory.Create(id, 0));
        _heroes.Fill(HeroSortUtil.Sort(owned, others).Select(hero => CardOf(hero, isHighlighted: false)));
    }

    private HeroItemCardData CardOf(HeroItemModel hero, bool isHighlighted)
    {
        // Each level of a hero has a new model.
        var isAvailable = _heroService.TryGet(hero.Id, out var owned);
        // A hero whose price count is zero gets no price currency. For other heroes the currency
        // is read again each time, so the card can show the present balance.
        var price = hero.Config.Price;
        return HeroItemCardData.From(owned ?? hero, isAvailable, _inventory.IsHeroSelected(hero), isHighlighted, price.Count > 0 ? _currencyService.Get(price.CurrencyId) : null);
    }

    /// <summary>Changes something in the inventory or in the selection, and updates the screen.</summary>
    private void Refresh(Action action)
    {
        // The order matters. CardOf puts the present models into the cards, and CurrentHero reads
        // its model from the highlighted card. If the panels were drawn before the cards, a
        // highlighted hero who has just risen from level 4 to 5 would still be shown at 4. An
        // action that returns early, as in Choose, is still followed by the redraw.
        action();
        // The cards are kept, or the highlighted one would be forgotten.
        foreach (var card in _heroesContainer)
            card.Data = CardOf(card.Data.Hero, isHighlighted: card == _highlightedHeroItemCard);
        UpdateSlots();
        ShowPanels(CurrentHero);
        FillEquipment();
        FillTokens();
    }

    /// <summary>
    /// The id isn't needed, because the whole list is built again. This also drops the highlight,
    /// so CurrentHero falls back to the selected hero.
    /// </summary>
    private void OnHeroesChanged(string id) => FillHeroes();

    // ---- heroes

    private void OnHeroClicked(UIHeroItemCard card)
    {
        // A hero without a unit config has nothing to preview and no properties to calculate, so
        // the click gives a message and the highlight stays where it was.
        if (card.Data.Hero.Config.Config is null)
            _toastService.Show(_heroWillBeAvailableSoonTerm.ToString());
        else
            Highlight(card);
    }

    private void Highlight(UIHeroItemCard card) => Refresh(() =>
    {
        // Set inside the Refresh action so that the loop over the cards, which runs afterwards,
        // marks this card and unmarks the former one.
        _highlightedHeroItemCard = card;
        ShowHero(card.Data.Hero);
    });

    private void Choose(HeroItemModel hero) => Refresh(() =>
    {
        if (!_inventory.CanHeroBeSelected(hero))
            return;
        // Read before SelectHero, because afterwards SelectedHero is the new hero and the popup
        // would compare that hero with itself. For example, damage of 120 before and 150 after is
        // passed as the pair 120, 150.
        var (oldDamage, oldHealth) = StatsOf(SelectedHero);
        _inventory.SelectHero(hero);
        ShowSelectedHero();
        var (damage, health) = StatsOf(hero);
        _statPopup.ShowChanges(oldDamage, damage, oldHealth, health);
    });

    private (float Damage, float Health) StatsOf(HeroItemModel hero)
    {
        using var properties = PropertiesOf(hero);
        // Without a ranged weapon the damage counts as 0. Both values are copied into the tuple
        // before the provider is disposed.
        return (properties.RangeWeapon?.GetDamage(0) ?? 0, properties.Health);
    }

    private void OnUpgradeClicked(HeroItemModel hero)
    {
        // A rank needs the player's consent in the panel, whose button then leads to UpgradeHero.
        // The pattern also keeps a hero without a next level away from that panel, which would
        // throw.
        if (hero.NextLevel is { IsRankUp: true })
            _rankUpgradePanel.Show(hero);
        else
            UpgradeHero(hero, _slotUpgradeAudioClip);
    }

    private void UpgradeHero(HeroItemModel hero, SoundClip sound)
    {
        // Checked again here although the rank panel was open in between: the balance may have
        // changed since it was shown. If payment fails, the panel stays open and nothing is
        // redrawn.
        if (!_inventory.CanPayForHeroUpgrade(hero, out var missing))
        {
            _uiService.RedirectToShopForCurrency(missing!);
            return;
        }

        Refresh(() =>
        {
            _inventory.UpgradeHero(hero);
            _previewController.PlayUpgrade();
            _audioService.Fx.Play(sound);
        });
        // Runs for plain levels too, where the panel was not opened. Its Hide can cope with that,
        // since it has no job to unregister then.
        _rankUpgradePanel.Hide();
    }

    /// <summary>Leads to what the hero costs: it is drawn in the gachas, or is among the rewards of the campaign.</summary>
    private void Find(HeroItemModel hero)
    {
        var currencyId = hero.Config.Price.CurrencyId;
        // The first gacha that has the hero's currency among its rewards wins. The campaign is the
        // fallback when none has it.
        if (_gachaService.GetAll().FirstOrDefault(gacha => gacha.Rewards.Any(reward => reward.Reward.Id == currencyId)) is { } gacha)
            _uiService.RedirectToGacha(gacha);
        else
            _uiService.RedirectToCampaignReward(currencyId);
    }

    private void Buy(HeroItemModel hero)
    {
        // Success is read from the cards and not from BuyHero: when the service reports an added
        // hero, FillHeroes rebuilds them with IsAvailable set. The card must therefore be looked
        // up after the purchase, as one kept from before may be out of use or show another hero.
        _inventory.BuyHero(hero.Config);
        // The player may have spent the price since the button was shown.
        if (_heroesContainer.FirstOrDefault(card => card.Data.Hero.Config == hero.Config) is not { Data.IsAvailable: true } card)
        {
            _uiService.RedirectToShopForCurrency(hero.Config.Price.Currency);
            return;
        }

        _heroRewardModal.Show(_rewardCardDataFactory.Create(hero.Config, 1));
        Highlight(card);
    }

    // ---- equipment

    private void OnEquipmentClicked(UIEquipmentItemCard card)
    {
        var (hero, item) = (CurrentHero, card.Data.Equipment);
        // Three cases: an item that doesn't fit gives a message, an item that would replace a
        // different one opens the comparison, and the rest open the item's details. The rest are
        // an empty slot and the equipped item itself, recognized by its id.
        if (!_inventory.IsEquipmentFitsHero(item, hero))
            _toastService.Show(_notCurrentHeroEquipmentTerm.ToString());
        else if (_inventory.GetSlotEquipment(hero, item.Config.Type) is { } equipped && equipped.Id != item.Id)
            _equipmentItemsCompareModal.Show(hero, equipped, item);
        else
            _equipmentItemInfoModal.Show(hero, _inventory.GetSlot(item.Config.Type), item);
    }

    private void OnSlotClicked(UIEquipmentSlot slot) => _equipmentItemInfoModal.Show(CurrentHero, slot.Slot, slot.Equipment);

    private void Equip(EquipmentItemModel item) => Refresh(() =>
    {
        var (hero, type) = (SelectedHero, item.Config.Type);
        // Read before equipping, so that the message appears only if this change emptied the slot
        // for the selected hero. If it was empty before, or the new item went to that same hero,
        // nothing was lost.
        var hadItem = _inventory.GetSlotEquipment(hero, type) is not null;
        _inventory.EquipEquipment(CurrentHero, item);
        // The cast gives null for items that are not ranged weapons, but EndChange looks at the
        // weapon only for that equipment type.
        EndChange(item, item.Config as IRangeWeapon);
        // All heroes share the slots, and the hero selected for battle may not be the one on the screen.
        if (hadItem && _inventory.GetSlotEquipment(hero, type) is null)
            _toastService.Show(_selectedHeroLosesItemTerm.Name, new TextValue("HERO", hero.Config.Name.Name, Translates: true));
    });

    private void Unequip(EquipmentItemModel item) => Refresh(() =>
    {
        _inventory.UnequipEquipment(item);
        // With the slot empty the hero holds the default weapon again, which is also what ShowHero
        // would choose.
        EndChange(item, CurrentHero.Config.Config?.DefaultWeapon);
    });

    /// <param name="weapon">The hero's new weapon, if the weapon was changed.</param>
    private void EndChange(EquipmentItemModel item, IRangeWeapon? weapon)
    {
        _equipmentItemInfoModal.Hide();
        _equipmentItemsCompareModal.Hide();
        _audioService.Fx.Play(_equipItemAudioClip);
        // Refresh redraws the panels but not the preview, so a changed weapon has to be put into
        // the unit's hands here.
        if (item.Config.Type == EquipmentType.RangeWeapon)
            _previewController.ShowUnitWeapon(weapon);
    }

    private void UpgradeSlot(EquipmentItemModel item, Action<EquipmentType> upgrade)
    {
        var type = item.Config.Type;
        if (!_inventory.CanPayForSlotUpgrade(type))
        {
            var (softPrice, tokenPrice) = _inventory.GetSlotUpgradePrice(type);
            // If the soft price can be paid, the tokens must be what is missing. If neither can be
            // paid, the soft currency comes first.
            _uiService.RedirectToShopForCurrency((_currencyService.HasEnough(softPrice) ? tokenPrice : softPrice).Currency);
            return;
        }

        Refresh(() =>
        {
            upgrade(type);
            _equipmentItemInfoModal.Hide();
            _audioService.Fx.Play(_slotUpgradeAudioClip);
        });
    }

    // ---- tokens

    private void OnTokenClicked(UIEquipmentTokenCard card) => _tooltipService.Show(card.Data, card.TooltipTarget);

    private void OnFragmentClicked(UIEquipmentTokenCard card) => _heroFragmentExchangeModal.Show(card.Data.Currency);

    private void ExchangeFragments(CurrencyModel fragments)
    {
        if (!_inventory.CanExchangeHeroFragment(fragments))
        {
            _uiService.RedirectToShopForCurrency(fragments.Config);
            return;
        }

        // Closed before the exchange, so that the rewards window doesn't open while this one is
        // still up.
        _heroFragmentExchangeModal.Hide();
        Refresh(() =>
        {
            // The exchange can give null; then no rewards are shown, but the screen is still
            // redrawn.
            if (_inventory.ExchangeHeroFragment(fragments) is { } tokens)
                _rewardsModal.Show([new RewardCardData { Entity = tokens.Entity, Rarity = tokens.Entity.Rarity, Count = tokens.Quantity }]);
        });
    }
}
