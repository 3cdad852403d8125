/*
 * Takes a reward that is already paid for through Show, then leads the player through lid, reveal
 * and closing. Play sets up each draw with a paused reveal, which the case view's Open event
 * starts. Presses on the window and its buttons finish what is running, buy another draw through
 * Purchase, or go on to the row of cards. These paths share _multiDrawsRemainingCount, _rewards
 * and the two tweens, so the order in which those change decides what comes next.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>
/// Shows a case that opens and the reward that was drawn. With keys for several draws, each press pays for the next one
/// and shows it; at the end all rewards are shown side by side.
/// </summary>
public sealed class UICaseOpenModal : SceneComponent, IClick
{
    [Authored] private RewardNameLayout _rewardName = null!;
    [Authored] private RewardCardLayout _rewardCard = null!;
    [Authored] private RewardRarityLayout _rewardRarity = null!;
    [Authored] private UICaseDrawButton _drawButton = null!;
    [Authored] private Button _skipMultiDrawsButton = null!;
    [Authored] private GridGroup _cardsContainer = null!;
    [Authored] private SceneObject _closeMessage = null!;
    [Authored] private SceneObject _continueMessage = null!;
    [Authored] private UiRect _rewardDestinationPoint = null!;
    [Authored] private SceneObject _caseLayout = null!;
    [Authored] private List<UICaseView> _caseViews = [];
    [Authored] private SoundClip _rewardAudioClip = null!;
    [Authored] private EntityRarityColorMap _rarityColorMap = null!;
    [Authored] private float _rewardTransitionDuration = 0.75f;
    [Authored] private Vector3 _textInitialScale = new(0.15f);
    [Authored] private float _rewardTextTransitionDuration = 0.75f;
    [Authored] private float _drawButtonTransitionDuration = 0.75f;
    [Authored] private float _cardTransitionDuration = 0.2f;
    [Authored] private bool _skipAnimationOnClick = true;

    private readonly List<EntityQuantity<IRewardable>> _rewards = [];
    private readonly List<UIGenericCard> _cards = [];
    private IUIService _uiService = null!;
    private CaseOffersService _caseOffersService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private CurrencyService _currencyService = null!;
    private UIGenericCardPool _cardsPool = null!;
    private AudioService _audioService = null!;
    private ICaseOfferModel _currentOffer = null!;
    private UICaseView _currentCase = null!;

    /// <summary>Waits for the lid, then shows the reward.</summary>
    private Tween? _animationTween;

    /// <summary>Shows all rewards at the end; none before and after that.</summary>
    private Tween? _cardsTween;

    /// <summary>The number of draws that the player can still make.</summary>
    private int _multiDrawsRemainingCount;

    /// <summary>Raised when the player has made another draw in this window. It may have been free.</summary>
    public event Action<ICaseOfferModel>? Drawn;

    [Inject]
    public void Constructor(
        IUIService uiService,
        CaseOffersService caseOffersService,
        RewardCardDataFactory rewardCardDataFactory,
        CurrencyService currencyService,
        UIGenericCardPool cardsPool,
        AudioService audioService)
    {
        _uiService = uiService;
        _caseOffersService = caseOffersService;
        _rewardCardDataFactory = rewardCardDataFactory;
        _currencyService = currencyService;
        _cardsPool = cardsPool;
        _audioService = audioService;
    }

    /// <param name="reward">It is already paid for and granted.</param>
    public void Show(string offerId, EntityQuantity<IRewardable> reward, int multiDrawsCount)
    {
        // Includes the draw already paid for, which Play takes off: 3 means two more to buy.
        _multiDrawsRemainingCount = multiDrawsCount;
        SceneObject.Active = true;
        _currentOffer = _caseOffersService.GetOffers().GetOffer(offerId);
        _rewards.Clear();
        _cardsTween = null;
        Play(reward);
    }

    [Callable]
    public void Hide()
    {
        _cardsTween?.Kill();
        _cardsTween = null;
        SceneObject.Active = false;
        _rewards.Clear();
    }

    void IClick.Click(PointerEvent? pointer)
    {
        // Comes first because opening the lid raises Open, which starts the reveal. The next check
        // can then find it running and finish it, so one press skips both.
        if (_caseLayout.Active)
            _currentCase.SetOpen();
        // The first case that fits wins: finish the reveal, buy the next draw, finish the row,
        // start the row, or close. With _skipAnimationOnClick off, a press during the reveal buys
        // the next draw at once.
        if (_skipAnimationOnClick && IsRunning(_animationTween))
            _animationTween!.Complete();
        else if (_multiDrawsRemainingCount > 0)
            Play(Purchase());
        else if (IsRunning(_cardsTween))
            _cardsTween!.Complete();
        else if (_rewards.Count > 1)
            PlayMultiRewards();
        else
            SceneObject.Active = false;
    }

    protected override void WhenStarted()
    {
        _drawButton.Clicked += OnDrawButtonClicked;
        _skipMultiDrawsButton.Clicked.Add(OnSkipMultiDrawsButtonClicked);
    }

    protected override void WhenDisabled() => DestroyCards();

    protected override void WhenDestroyed()
    {
        _animationTween?.Kill();
        _cardsTween?.Kill();
    }

    /// <summary>
    /// A reveal that still waits for the lid is paused, so it does not count as running; nor does
    /// null.
    /// </summary>
    private static bool IsRunning(Tween? tween) => tween is { IsPlaying: true, IsOver: false };

    private EntityQuantity<IRewardable> Purchase()
    {
        var reward = _caseOffersService.Purchase(_currentOffer.Id);
        Drawn?.Invoke(_currentOffer);
        return reward;
    }

    /// <summary>
    /// Replaces whatever the window showed by one draw. The Prepare steps read the count with this
    /// draw still in it. In a series of three they see 3, 2 and 1, so the skip button shows for the
    /// first two and the draw button only for the last.
    /// </summary>
    private void Play(EntityQuantity<IRewardable> reward)
    {
        // Has to precede the Add below, because the end handler of this tween clears _rewards.
        _cardsTween?.Complete();
        _animationTween?.Kill();
        _rewards.Add(reward);
        _cardsContainer.SceneObject.Active = false;
        DestroyCards();
        // Goes before PrepareReward, which puts the card at the spawn point of _currentCase.
        PrepareCase(_currentOffer.Type);
        PrepareReward(reward);
        PrepareDrawButton();
        PrepareActionMessage();
        _skipMultiDrawsButton.SceneObject.Active = _multiDrawsRemainingCount > 1;
        // Stored before the case starts to open, since OnCaseOpen plays the tween that it finds
        // here.
        _animationTween = CreateReveal();
        _currentCase.StartOpening();
        _audioService.Fx.Play(_rewardAudioClip);
        // A free draw from the draw button arrives with 0 left, so the count must be kept from
        // falling to -1.
        _multiDrawsRemainingCount = Math.Max(0, _multiDrawsRemainingCount - 1);
    }

    private void PrepareCase(CaseType type)
    {
        _caseLayout.Active = true;
        // Every view is closed, so that SetOpen works on it again, and loses the handler of an
        // earlier draw. Without that, one lid could call OnCaseOpen twice.
        foreach (var view in _caseViews)
        {
            view.SetClosed();
            view.Open -= OnCaseOpen;
            view.SceneObject.Active = view.Type == type;
            if (view.Type == type)
                _currentCase = view;
        }

        _currentCase.Open += OnCaseOpen;
    }

    private void PrepareReward(EntityQuantity<IRewardable> reward)
    {
        var data = _rewardCardDataFactory.CreateOfferProduct(reward);
        Prepare(_rewardName.Group);
        _rewardName.Name.Term = data.Entity.Name;
        _rewardCard.Group.SceneObject.Active = true;
        _rewardCard.Group.Alpha = 0;
        _rewardCard.StarsEmitter.Stop();
        _rewardCard.StarsEmitter.SceneObject.Active = false;
        _rewardCard.Card.SetData(data);
        _rewardCard.Card.Transform.Position = _currentCase.RewardSpawnPoint.Position;
        _rewardCard.Card.Transform.LocalScale = _textInitialScale;
        Prepare(_rewardRarity.Group);
        _rewardRarity.Rarity.Term = reward.Entity.Rarity.ToTerm();
        if (_rarityColorMap.TryGetValue(reward.Entity.Rarity, out var color))
            _rewardRarity.Background.Color = color;

        void Prepare(CanvasGroup group)
        {
            group.SceneObject.Active = true;
            group.Alpha = 0;
            group.Transform.LocalScale = _textInitialScale;
        }
    }

    private void PrepareDrawButton()
    {
        // Invisible and closed to the pointer until the reveal ends, so that it cannot start a new
        // draw in the middle of one.
        _drawButton.Group.Alpha = 0;
        _drawButton.Group.CatchesPointer = false;
        _drawButton.SceneObject.Active = _multiDrawsRemainingCount < 2;
        _drawButton.SetOffer(_currentOffer);
    }

    private void PrepareActionMessage()
    {
        // Asks for a closing press only when neither a draw nor a row of cards is left. A count of
        // 1 says continue while the reveal runs, and close once it has ended.
        _closeMessage.Active = _multiDrawsRemainingCount == 0 && _cardsTween is null;
        _continueMessage.Active = !_closeMessage.Active;
    }

    /// <summary>Starts when the lid is open.</summary>
    private Tween CreateReveal()
    {
        // With 0.75 seconds for each part, the card lands at 0.75, the texts reach full size at
        // 1.5, and the draw button has faded in at 2.25.
        var (flight, text) = (_rewardTransitionDuration, _rewardTextTransitionDuration);
        var sequence = World.Tweens.Sequence();
        sequence.Insert(0, _rewardCard.Group.FadeTo(1, flight / 2));
        sequence.Insert(0, _rewardCard.Card.Transform.ScaleTo(1, flight).Eased(Ease.OutBack));
        sequence.Insert(0, _rewardCard.Card.Transform.MoveTo(_rewardDestinationPoint.Position, flight).OnEnd(() =>
        {
            _rewardCard.StarsEmitter.SceneObject.Active = true;
            _rewardCard.StarsEmitter.Play();
        }));
        foreach (var group in (ReadOnlySpan<CanvasGroup>)[_rewardName.Group, _rewardRarity.Group])
        {
            sequence.Insert(flight, group.FadeTo(1, text / 2));
            sequence.Insert(flight, group.Transform.ScaleTo(1, text).Eased(Ease.OutBack));
        }

        sequence.Insert(flight + text, _drawButton.Group.FadeTo(1, _drawButtonTransitionDuration));
        // By the time this ends, the current draw is off the count. So 0 means that the series is
        // over, and several rewards go on to the row.
        return sequence.TiedTo(SceneObject).Paused().OnEnd(() =>
        {
            _drawButton.Group.CatchesPointer = true;
            PrepareActionMessage();
            if (_multiDrawsRemainingCount == 0 && _rewards.Count > 1)
                PlayMultiRewards();
        });
    }

    private void OnCaseOpen() => _animationTween?.Play();

    /// <summary>
    /// Swaps the single reward for one card per entry of _rewards. They grow one after another, so
    /// five cards at 0.2 seconds take one second.
    /// </summary>
    private void PlayMultiRewards()
    {
        // If the player skips before the lid is open, the old reveal must not start afterwards.
        _animationTween?.Kill();
        _caseLayout.Active = false;
        _drawButton.SceneObject.Active = true;
        _rewardName.Group.SceneObject.Active = false;
        _rewardCard.Group.SceneObject.Active = false;
        _rewardRarity.Group.SceneObject.Active = false;
        _skipMultiDrawsButton.SceneObject.Active = false;
        _cardsContainer.SceneObject.Active = true;
        _cardsContainer.Constraint = GridConstraint.FixedColumnCount;
        _cardsContainer.ConstraintCount = _rewards.Count;
        _drawButton.Group.FadeTo(1, _drawButtonTransitionDuration);
        var sequence = World.Tweens.Sequence();
        foreach (var reward in _rewards)
        {
            var card = _cardsPool.Get();
            card.SetData(_rewardCardDataFactory.CreateOfferProduct(reward));
            card.SceneObject.SetParent(_cardsContainer.SceneObject, keepWorld: false);
            card.Transform.LocalScale = Vector3.Zero;
            _cards.Add(card);
            sequence.Append(card.Transform.ScaleTo(1, _cardTransitionDuration));
        }

        // Stored before the last call below, which therefore says continue. The handler sets it to
        // null first, so that the same call then says close.
        _cardsTween = sequence.TiedTo(SceneObject).OnEnd(() =>
        {
            _rewards.Clear();
            _drawButton.Group.CatchesPointer = true;
            _cardsTween = null;
            PrepareActionMessage();
        });
        // Each reward has its card by now, and an empty list keeps a later press from starting the
        // row again.
        _rewards.Clear();
        PrepareActionMessage();
    }

    private void OnDrawButtonClicked()
    {
        _cardsTween?.Complete();
        _rewards.Clear();
        _currentOffer = _caseOffersService.GetOffers().GetOffer(_currentOffer.Id);
        // Needs no check of the balance and leaves the count at 0, which makes it a single draw.
        if (_currentOffer.FreeDraw is { IsActive: true })
        {
            Play(Purchase());
            return;
        }

        var price = _caseOffersService.GetOfferPrice(_currentOffer);
        _currencyService.CheckPurchasingPower(
            price,
            () =>
            {
                // Read before Purchase, because a draw that takes a key can lower it.
                _multiDrawsRemainingCount = _caseOffersService.GetOfferMultiDrawsCount(_currentOffer);
                Play(Purchase());
            },
            () =>
            {
                Hide();
                _uiService.RedirectToShopForCurrency(_currencyService.Configs[price.CurrencyId]);
            });
    }

    private void OnSkipMultiDrawsButtonClicked()
    {
        if (_multiDrawsRemainingCount == 0)
            return;
        // Done while draws remain, so that the end handler does not start the row before the rest
        // are bought.
        if (IsRunning(_animationTween))
            _animationTween!.Complete();
        // Each pass pays for one draw: with 2 left, two rewards join those already shown.
        for (; _multiDrawsRemainingCount > 0; _multiDrawsRemainingCount--)
            _rewards.Add(Purchase());
        PlayMultiRewards();
    }

    /// <summary>
    /// Runs at each draw and whenever the window is disabled, so a closed window holds no cards of
    /// the pool.
    /// </summary>
    private void DestroyCards() => _cardsPool.ReleaseAll(_cards);

    public sealed class RewardNameLayout
    {
        [Authored] public CanvasGroup Group = null!;
        [Authored] public LocalText Name = null!;
    }

    public sealed class RewardCardLayout
    {
        [Authored] public CanvasGroup Group = null!;
        [Authored] public ParticleSystemEmitter StarsEmitter = null!;
        [Authored] public UIGenericCard Card = null!;
    }

    public sealed class RewardRarityLayout
    {
        [Authored] public CanvasGroup Group = null!;
        [Authored] public Graphic Background = null!;
        [Authored] public LocalText Rarity = null!;
    }
}
