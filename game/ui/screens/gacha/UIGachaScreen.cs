/*
 * Shows a tab for each gacha, the prizes of the chosen one as slots, and the button that draws.
 * SetGacha is the way in for a choice: it stores the gacha, passes it to the details modal and
 * rebuilds the slots. A draw goes from OnRollButtonClick through RollAsync, which checks
 * connection and currency and blocks presses, to PlayRollAsync, which rolls, animates and presents
 * the prize. The two slot dictionaries mirror each other and are only changed together.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Sells draws from the gachas for tickets.</summary>
[UIScreenTemplate("UIGachaScreen")]
public sealed class UIGachaScreen : UIScreen
{
    [Authored] private UIGachaRewardsAnimator _rewardsAnimator = null!;
    [Authored] private UIHeroRewardDisplayModal _heroRewardDisplayModal = null!;
    [Authored] private UIGachaRewardScreen _rewardScreen = null!;
    [Authored] private UISmoothActivator _smoothActivator = null!;
    [Authored] private UIGachaDetailsModal _detailsModalView = null!;
    [Authored] private Button _detailsButton = null!;
    [Authored] private Button _rollButton = null!;
    [Authored] private UIPriceWidget _rollPrice = null!;
    [Authored] private UIGachaTab _tabTemplate = null!;
    [Authored] private UIGachaToggleGroup _gachaToggleParent = null!;
    [Authored] private UiRect _rewardSlotParent = null!;

    /// <summary>Placed before the prize that can be drawn repeatedly.</summary>
    [Authored] private SceneObject _extraRareSlotSeparator = null!;

    /// <summary>Blocks all presses while a draw is shown.</summary>
    [Authored] private SceneObject _touchBlocker = null!;

    [Authored] private GachaRarityRewardSlotMap _slotTemplates = null!;

    /// <summary>
    /// Ordered, because the slots are handed to the animator in this order and the light follows
    /// it.
    /// </summary>
    private readonly OrderedDictionary<UIGachaRewardSlot, GachaRewardModel> _configsByViews = [];
    /// <summary>
    /// The way back from a drawn prize to its slot. The model that Roll returns has to equal one
    /// from the Rewards the slots were built from.
    /// </summary>
    private readonly Dictionary<GachaRewardModel, UIGachaRewardSlot> _slotByConfigs = [];
    private IUIService _uiService = null!;
    private CurrencyService _currencyService = null!;
    private GachaService _gachaService = null!;
    private IToastService _toastService = null!;
    private ITemplateFactory _templateFactory = null!;
    private InternetConnectionAwaiter _connectionAwaiter = null!;
    private GachaRewardCardFactory _rewardCardFactory = null!;
    private IGachaModel? _currentGacha;

    public List<UIGachaTab> GachaTabs { get; } = [];

    [Inject]
    public void ComponentConstructor(
        IUIService uiService,
        CurrencyService currencyService,
        GachaService gachaService,
        IToastService toastService,
        ITemplateFactory templateFactory,
        InternetConnectionAwaiter connectionAwaiter,
        GachaRewardCardFactory rewardCardFactory)
    {
        _uiService = uiService;
        _currencyService = currencyService;
        _gachaService = gachaService;
        _toastService = toastService;
        _templateFactory = templateFactory;
        _connectionAwaiter = connectionAwaiter;
        _rewardCardFactory = rewardCardFactory;
    }

    /// <summary>
    /// Can run before WhenStarted. The slots are then built at once, while the tab is selected
    /// later, when tabs exist.
    /// </summary>
    public void SetGacha(IGachaModel gacha)
    {
        _currentGacha = gacha;
        _detailsModalView.CurrentGacha = gacha;
        UpdateView();
    }

    /// <summary>Fades out; the screen stays on the stack.</summary>
    public void Close() => _smoothActivator.SetActive(false);

    protected override void WhenCreated()
    {
        _detailsButton.Clicked.Add(_detailsModalView.ModalWindow.Show);
        _rollButton.Clicked.Add(OnRollButtonClick);
    }

    protected override void WhenStarted()
    {
        _smoothActivator.SetActive(true);
        foreach (var gacha in _gachaService.GetAll())
        {
            var tab = _templateFactory.Instantiate(_tabTemplate, _gachaToggleParent.Transform);
            tab.SceneObject.Active = true;
            tab.Init(_gachaService, gacha);
            _gachaToggleParent.Add(tab.Toggle);
            GachaTabs.Add(tab);
        }

        // Subscribed after the loop, so that adding toggles can't reach OnTabSelected while the
        // tabs are incomplete.
        _gachaToggleParent.ToggleSelected.Add(OnTabSelected);
        // A gacha chosen beforehand is kept. Its slots already exist, so only its tab is still to
        // be selected.
        if (_currentGacha is null)
            SetGacha(_gachaService.GetAll().First());
        else
            UpdateTabs();
    }

    private void OnTabSelected(Toggle<string> tab) => SetGacha(_gachaService.GetAll().First(gacha => gacha.Id == tab.Id));

    private void UpdateView()
    {
        if (_currentGacha is null)
            return;
        InitRewardViews(_currentGacha);
        _rollPrice.SetPrice(_currentGacha.Price);
        UpdateTabs();
    }

    private void UpdateTabs()
    {
        // Silent, because a raised ToggleSelected would lead through OnTabSelected and SetGacha to
        // another rebuild and back here.
        if (_currentGacha is not null && GachaTabs.Count > 0)
            _gachaToggleParent.Select(_currentGacha.Id, silent: true);
    }

    private void InitRewardViews(IGachaModel gacha)
    {
        // Has to come before the clearing, since the dictionaries are the only record of the
        // slots.
        foreach (var slot in _configsByViews.Keys)
            slot.SceneObject.Destroy();
        _configsByViews.Clear();
        _slotByConfigs.Clear();
        // Stays hidden unless InitReward meets an extra rare prize.
        _extraRareSlotSeparator.Active = false;
        foreach (var reward in gacha.Rewards)
            InitReward(reward);
    }

    private void InitReward(GachaRewardModel reward)
    {
        if (reward.Rarity == GachaRarity.ExtraRare)
        {
            _extraRareSlotSeparator.Active = true;
            // Moved to the end before the slot is created, so that the slot follows it. This
            // counts on the extra rare prize being last in Rewards; a second one would pull the
            // separator along to stand before itself.
            _extraRareSlotSeparator.Transform.ToLastSibling();
        }

        // A rarity without a template stops the build with a message that names it, rather than
        // leaving a prize without a slot.
        var slot = _templateFactory.Instantiate(
            _slotTemplates.Get(reward.Rarity) ?? throw new InvalidOperationException($"There is no slot for prizes that are {reward.Rarity}."), _rewardSlotParent);
        slot.Data = CreateSlotData(reward);
        slot.SceneObject.Active = true;
        _configsByViews.Add(slot, reward);
        _slotByConfigs.Add(reward, slot);
    }

    private GachaRewardSlotData CreateSlotData(GachaRewardModel reward) => new()
    {
        Reward = reward,
        RewardCard = _rewardCardFactory.Create(reward.Reward),
        Collected = IsCollected(reward),
    };

    /// <summary>
    /// Needs a current gacha, which SetGacha stores before any slot is built.
    /// </summary>
    private bool IsCollected(GachaRewardModel reward) => _gachaService.IsRewardCollected(_currentGacha!.Id, reward.Index);

    private void OnRollButtonClick() => RollAsync().Forget();

    private async Task RollAsync()
    {
        // Keeps the gacha in a local, so that price check and roll concern the same one.
        if (_currentGacha is not { } gacha || TryShowToastWithNoConnection())
            return;
        // Too little currency leads to the shop entry for the missing one, and nothing is rolled.
        if (!_currencyService.HasEnough(gacha.Price))
        {
            _uiService.RedirectToShopForCurrency(_currencyService.Configs[gacha.Price.CurrencyId]);
            return;
        }

        // Raised before the first wait. Otherwise a second press could start another roll, or a
        // tab change could destroy the slots that are being animated.
        _touchBlocker.Active = true;
        try
        {
            await PlayRollAsync(gacha);
        }
        finally
        {
            // Reached after a normal end, an early return or an exception alike, but a destroyed
            // screen must not be touched.
            if (this.Exists())
                _touchBlocker.Active = false;
        }
    }

    private async Task PlayRollAsync(IGachaModel gacha)
    {
        if (TryShowToastWithNoConnection())
            return;
        // Has to be taken before the roll, after which the drawn prize may count as collected and
        // be missing from the light's path. With eight prizes of which three are collected, the
        // light runs over five.
        var open = _configsByViews.Where(slot => !IsCollected(slot.Value)).Select(slot => slot.Key).ToArray();
        // Created now, because later a pack may be worth more than what was granted.
        var cards = _configsByViews.ToDictionary(slot => slot.Value, slot => slot.Key.Data.RewardCard);
        // The prize is settled here, before the animation, so leaving the screen midway cuts short
        // only the presentation.
        var reward = _gachaService.Roll(gacha.Id);
        var slot = _slotByConfigs[reward];
        await _rewardsAnimator.PlayRewardsAnimation(open, slot);
        if (!this.Exists())
            return;
        // The hero modal gets no callback from here, so the slots are rebuilt right away instead
        // of on closing.
        if (cards[reward].Entity is HeroItemConfig)
        {
            _heroRewardDisplayModal.Show(cards[reward]);
            UpdateView();
            return;
        }

        _rewardScreen.SceneObject.Active = true;
        _rewardScreen.Initialize(new GachaRewardCardData { Reward = reward, RewardCard = cards[reward], Selected = true }, CloseReward);
        // Refreshes only the drawn slot behind the panel; the new data also clears its selection.
        // CloseReward rebuilds the rest.
        slot.Data = CreateSlotData(reward);
    }

    private void CloseReward()
    {
        _rewardScreen.SceneObject.Active = false;
        UpdateView();
    }

    /// <summary>
    /// Returns true when there is no connection and the player has been told, so callers only have
    /// to return.
    /// </summary>
    private bool TryShowToastWithNoConnection()
    {
        if (_connectionAwaiter.IsInternetConnectionAvailable())
            return false;
        _toastService.Show("No Internet Connection!");
        return true;
    }
}
