/*
 * Presents the end of a battle: title, duration, waves, player cards and reward cards.
 * SetScoresTable stores the data, and ShowData uses it up at once if the panel is active, or else
 * when it is enabled. The loot goes two ways: grouped into cards, and piece by piece to the double
 * reward button. When that button reports success, the reward cards are built anew from the loot
 * collection. Exit hands over to the callback given with the data.
 */
using System.Globalization;

namespace Vortane.Core.UI.Battle;

/// <inheritdoc cref="IUIWinPanelMediator"/>
public sealed class UIWinPanelMediator : SceneComponent, IUIWinPanelMediator
{
    private const string WavesCountParameterName = "WAVES_COUNT";

    /// <summary>Seconds in which a card comes up, and from one to the next.</summary>
    private const double CardDuration = 0.4, CardDelay = 0.12;

    /// <summary>Seconds in which only the title is shown, and then the players.</summary>
    private const double PlayersDelay = 0.7, RewardsDelay = 1.3;

    [Authored] private List<EndTypeData> _endTypeDatas = [];
    [Authored] private UIWinPlayerCard _winPlayerCardTemplate = null!;
    [Authored] private UIGenericCard _rewardCardTemplate = null!;
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored] private UiRect _playerInfoContainer = null!;
    [Authored] private DoubleRewardButton _doubleRewardButton = null!;
    [Authored] private Button _exitButton = null!;
    [Authored] private LocalText _wavesSurvivedParams = null!;
    [Authored] private SceneObject _arenaCompleted = null!;
    [Authored] private Text _titleText = null!;
    [Authored] private LocalText _titleLocalize = null!;

    /// <summary>A short comment below the title.</summary>
    [Authored] private LocalText _titleWords = null!;

    [Authored] private Text _timerText = null!;
    [Authored] private UiRect _rewardsContainer = null!;
    [Authored] private SceneObject _rewardsLabel = null!;
    [Authored] private SceneObject _rewardsScroll = null!;
    [Authored] private LocalText _exitButtonLocalize = null!;
    [Authored] private Term _exitString;
    [Authored] private Term _claimString;
    [Authored] private SoundClip _doubledAudioClip = null!;

    /// <summary>Parts that stay bright while a lesson darkens the rest.</summary>
    [Authored] private List<SceneObject> _brightParts = [];

    /// <summary>
    /// The reward cards now on the panel. ClearRewards needs them to destroy the old set, and their
    /// count sets the delay of the next card.
    /// </summary>
    private readonly List<UIGenericCard> _rewardCards = [];
    private ITemplateFactory _templateFactory = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private LootItemCollection _lootItemCollection = null!;
    private AudioService _audioService = null!;
    private Action? _onExitClicked;

    /// <summary>What to show as soon as the panel is on.</summary>
    private WinPanelData? _data;

    /// <summary>How a battle can end for a player.</summary>
    public enum EndType : byte
    {
        /// <summary>Lost, without loot.</summary>
        Fail = 0,

        /// <summary>Lost, with loot.</summary>
        Finish = 1,
        /// <summary>
        /// Won, with or without loot.
        /// </summary>
        Complete = 2,
    }

    public ISmoothActivator SmoothActivator => _smoothActivator;

    public Button ExitButton => _exitButton;

    public List<SceneObject> BrightParts => _brightParts;

    [Inject]
    public void ComponentConstructor(
        ITemplateFactory templateFactory, RewardCardDataFactory rewardCardDataFactory, LootItemCollection lootItemCollection, AudioService audioService)
    {
        _templateFactory = templateFactory;
        _rewardCardDataFactory = rewardCardDataFactory;
        _lootItemCollection = lootItemCollection;
        _audioService = audioService;
        // Attached at injection and removed in WhenDestroyed.
        _doubleRewardButton.RewardDoubled += OnRewardDoubled;
    }

    /// <summary>
    /// Copies the player cards now, because the panel may be enabled much later and the given
    /// sequence could yield something else by then. A second call before that replaces the waiting
    /// data.
    /// </summary>
    public void SetScoresTable(WinPanelData data, Action onExitClicked)
    {
        (_data, _onExitClicked) = (data with { PlayerCards = [.. data.PlayerCards] }, onExitClicked);
        if (SceneObject.ActiveInScene)
            ShowData();
    }

    protected override void WhenCreated() => _exitButton.Clicked.Add(Exit);

    protected override void WhenEnabled() => ShowData();

    protected override void WhenDestroyed() => _doubleRewardButton.RewardDoubled -= OnRewardDoubled;

    private void ShowData()
    {
        if (_data is not { } data)
            return;
        // Each set of data is shown once. Enabling the panel again would otherwise add the player
        // cards a second time, as ShowPlayers only adds.
        _data = null;
        var hasLoot = data.LootItems.Count > 0;
        _exitButtonLocalize.Term = hasLoot ? _claimString : _exitString;
        // There must be something to double, and the data must allow it.
        _doubleRewardButton.SceneObject.Active = hasLoot && data.CanDoubleLoot;
        // Success counts first, so a win without loot is still Complete; loot only separates
        // Finish from Fail.
        ShowEndType(data.CompletedSuccessfully ? EndType.Complete : hasLoot ? EndType.Finish : EndType.Fail);
        // A battle of 7 minutes and 5 seconds gives "07:05".
        _timerText.Content = data.MatchDuration.ToString("mm':'ss", CultureInfo.InvariantCulture);
        ShowPlayers(data.PlayerCards);
        _wavesSurvivedParams.Set(WavesCountParameterName, data.WavesCount.ToString(CultureInfo.InvariantCulture), translate: true);
        _arenaCompleted.Active = data.CompletedSuccessfully;
        ShowRewards(data.LootItems, RewardsDelay);
    }

    /// <summary>Adds up the amounts of each currency. Every other item has its own card.</summary>
    private static List<LootItemData> Group(LootItemData[] items)
    {
        var grouped = new List<LootItemData>();
        foreach (var item in items)
        {
            // Looks for an earlier entry of the same currency; -1 makes any other item a new
            // entry. Pieces of 50 and 30 of one currency become one entry of 80, in the place of
            // the first.
            var former = item.Kind == EntityKind.Currency ? grouped.FindIndex(other => other.Kind == EntityKind.Currency && other.Id == item.Id) : -1;
            if (former < 0)
                grouped.Add(item);
            else
                grouped[former] = item with { Count = grouped[former].Count + item.Count };
        }

        return grouped;
    }

    private void ShowEndType(EndType endType)
    {
        // Without an entry for this end, the title keeps its look, and ShowData goes on with the
        // rest.
        if (_endTypeDatas.Find(data => data.EndType == endType) is not { } shown)
        {
            World.Log.Error($"No end type data for end type: {endType}");
            return;
        }

        // Goes through all entries, so that the backgrounds of the other ends are switched off.
        foreach (var data in _endTypeDatas)
            data.TitleBackground.Active = data == shown;
        _titleText.Color = shown.TextColor;
        _titleLocalize.Term = shown.Title;
        _titleWords.Term = shown.Words;
    }

    private void ShowPlayers(IEnumerable<WinPlayerCardData> players)
    {
        var cards = players.ToList();
        // The local player's card is in the middle.
        if (cards.FindLastIndex(player => player.IsLocalPlayer) is >= 0 and var own)
        {
            // The middle is taken from the count before the removal. With 4 cards it is index 2;
            // the 3 that remain still allow an insertion there. With 3 cards it is index 1.
            var (player, middle) = (cards[own], cards.Count / 2);
            cards.RemoveAt(own);
            cards.Insert(middle, player);
        }

        for (var i = 0; i < cards.Count; i++)
        {
            var card = _templateFactory.Instantiate(_winPlayerCardTemplate, _playerInfoContainer);
            card.Data = cards[i];
            // The cards come up one after another: the third starts at 0.7 + 0.12 * 2 = 0.94
            // seconds.
            Raise(card, PlayersDelay + CardDelay * i);
        }
    }

    private void ShowRewards(IEnumerable<LootItemData> lootItems, double delay)
    {
        ClearRewards();
        var items = lootItems.ToArray();
        // The button gets the single pieces, not the groups. The array is a copy, so the loot
        // collection can grow while the button goes through it.
        _doubleRewardButton.SetLootItems(items);
        foreach (var item in Group(items))
        {
            var data = _rewardCardDataFactory.Create(item, item.Count);
            data.Interactable = false;
            var card = _templateFactory.Instantiate(_rewardCardTemplate, _rewardsContainer);
            card.SetData(data);
            // The count is read before the card is added, so the first card has no extra delay. At
            // the end of a battle the third one starts at 1.3 + 0.12 * 2 = 1.54 seconds.
            Raise(card, delay + CardDelay * _rewardCards.Count);
            _rewardCards.Add(card);
        }

        // Without cards, the heading and the scroll area disappear too.
        _rewardsLabel.Active = _rewardsScroll.Active = _rewardCards.Count > 0;
    }

    private void ClearRewards()
    {
        foreach (var card in _rewardCards)
            card.SceneObject.Destroy();
        _rewardCards.Clear();
    }

    private void Raise(SceneComponent card, double delay)
    {
        // The card exists at once but has no size until its delay has passed; then it grows
        // slightly beyond full size and settles.
        card.Transform.LocalScale = Vector3.Zero;
        card.Transform.ScaleTo(1, CardDuration).Eased(Ease.OutBack).Delayed(delay);
    }

    private void OnRewardDoubled()
    {
        // The video can end after the player has left this screen.
        if (!this.Exists())
            return;
        _doubleRewardButton.SceneObject.Active = false;
        // The collection now also holds what the button has granted, so the new cards show the
        // totals. The title and players are already there, hence no delay.
        ShowRewards(_lootItemCollection.Items, delay: 0);
        _audioService.Fx.Play(_doubledAudioClip);
    }

    private void Exit()
    {
        // It leads away for good, so it can be pressed only once.
        _exitButton.IsWaiting = true;
        _onExitClicked?.Invoke();
    }

    /// <summary>How the panel looks for one <see cref="UIWinPanelMediator.EndType"/>.</summary>
    public sealed class EndTypeData
    {
        [field: Authored] public EndType EndType { get; init; }

        /// <summary>Shown only for this end, behind the title; it also has the sound.</summary>
        [field: Authored] public SceneObject TitleBackground { get; init; } = null!;

        [field: Authored] public Color TextColor { get; init; } = Color.White;

        [field: Authored] public Term Title { get; init; }

        [field: Authored] public Term Words { get; init; }
    }
}
