/*
 * Shows the campaign as a scrolling list and plays the progress made since the stored last look.
 * Show builds the layouts once, rebuilds the content, and lets ShowProgress fill old waves at once
 * and queue new ones in a single sequence. An invisible helper point drives the scrolling: tweens
 * move it and the list follows. Collecting, for one wave or all, grants the rewards first, then
 * refreshes the layouts and displays what was granted.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>
/// The whole campaign, mission after mission, with the rewards of its waves. Progress since the player's last look is
/// animated first; then the list stops where a reward is waiting.
/// </summary>
public sealed class UICampaignProgressModal : UIModalWindow
{
    private const string UICampaignProgressModalDataKey = "UICampaignProgressModalData";

    [Authored] private UICampaignMissionProgressLayout _missionLayoutTemplate = null!;
    [Authored] private SceneObject _arenaSeparatorTemplate = null!;
    [Authored] private ScrollView _scroll = null!;
    [Authored] private UIButton _collectAllButton = null!;

    /// <summary>
    /// Follows the end of the progress during its animation. It is inside the content, and the list scrolls to it.
    /// </summary>
    [Authored] private UiRect _progressFakePoint = null!;

    [Authored] private UIRewardsDisplayModal _rewardsDisplayModal = null!;
    [Authored] private Term _noRewardsText;
    [Authored] private UICampaignMissionProgressSettings _settings = null!;

    /// <summary>
    /// In the order of Missions, so a mission's index finds its layout.
    /// </summary>
    private readonly List<UICampaignMissionProgressLayout> _missionLayouts = [];
    private CampaignService _campaignService = null!;
    private CampaignRewardsService _campaignRewardsService = null!;
    private UIGenericCardPool _cardPool = null!;
    private RewardCardDataFactory _cardDataFactory = null!;
    private ILocalDataProvider _localData = null!;
    private IToastService _toastService = null!;
    private bool _isInitialized;
    /// <summary>
    /// Set while progress is played and cleared when the sequence ends.
    /// </summary>
    private Tween? _progressTween;

    /// <summary>At the next opening, the list stops at the first wave that gives this.</summary>
    public string? FocusedRewardOnShow { get; set; }

    private IReadOnlyList<ICampaignMissionProgressModel> Missions => _campaignService.GetProgress().Missions;

    [Inject]
    public void Constructor(
        CampaignService campaignService,
        CampaignRewardsService campaignRewardsService,
        UIGenericCardPool cardPool,
        RewardCardDataFactory cardDataFactory,
        ILocalDataProvider localData,
        IToastService toastService)
    {
        _campaignService = campaignService;
        _campaignRewardsService = campaignRewardsService;
        _cardPool = cardPool;
        _cardDataFactory = cardDataFactory;
        _localData = localData;
        _toastService = toastService;
    }

    /// <summary>
    /// The steps after the base call also run if the window is already shown, which replays the
    /// placement with the current progress.
    /// </summary>
    public override void Show()
    {
        base.Show();
        if (!_isInitialized)
            CreateLayouts();
        // Bars and wave positions are read from the layout below, so it must be up to date first.
        _scroll.Content.Rebuild();
        foreach (var layout in _missionLayouts)
            layout.UpdateProgressBarTransform();
        ShowProgress();
        // Cleared after use, so it affects a single opening.
        FocusedRewardOnShow = null;
    }

    public override void Hide()
    {
        // Finishes a running animation before the object is switched off.
        _progressTween?.Complete();
        base.Hide();
    }

    protected override void WhenStarted() => _collectAllButton.Clicked.Add(CollectAll);

    private void CreateLayouts()
    {
        _isInitialized = true;
        for (var i = 0; i < Missions.Count; i++)
        {
            // Separators stand between missions, so three missions get two.
            if (i > 0)
                World.Copy(_arenaSeparatorTemplate, _scroll.Content);
            var layout = World.Copy(_missionLayoutTemplate, _scroll.Content);
            layout.Constructor(i, _campaignService, _campaignRewardsService, _cardPool, _cardDataFactory);
            layout.CollectWaveRewardsClicked += CollectWave;
            _missionLayouts.Add(layout);
        }
    }

    private void ShowProgress()
    {
        _progressTween?.Complete();
        _collectAllButton.IsInteractable = false;
        // The last available mission with a passed wave ends the progress to show. Without one,
        // the list goes to the first wave, the button stays locked and nothing is stored.
        if (Missions.LastOrDefault(mission => mission is { IsAvailable: true, WavesPassed: > 0 }) is not { } latest)
        {
            Follow(PlaceOf(0, 0));
            return;
        }

        var shown = _localData.Get<UICampaignProgressModalData>(UICampaignProgressModalDataKey) ?? new UICampaignProgressModalData();
        // Without stored data this is mission 0 with wave -1, so everything passed so far is
        // played from the start.
        var first = Math.Max(shown.LastDisplayedMissionIndex, 0);
        for (var i = 0; i < first && i <= latest.Index; i++)
            _missionLayouts[i].UpdateProgressImmediate(Missions[i].WavesPassed - 1);

        var sequence = World.Tweens.Sequence();
        var isPlayed = false;
        for (var i = first; i <= latest.Index; i++)
        {
            // Both are wave indices. If wave 1 of mission 1 was shown last and 4 waves are passed
            // now, waves 2 to 3 are played; a later mission with 2 passed waves plays 0 to 1.
            var (from, to) = (i == first ? shown.LastDisplayedWaveIndex + 1 : 0, Missions[i].WavesPassed - 1);
            // Waves seen earlier are filled without animation. The minimum keeps the bar within
            // the current progress if the stored wave lies beyond it.
            if (from > 0)
                _missionLayouts[i].UpdateProgressImmediate(Math.Min(from - 1, to));
            // With 4 waves passed and wave 3 shown last, from is 4 and to is 3: nothing is new.
            if (from > to)
                continue;
            PlayProgress(sequence, _missionLayouts[i], from, to);
            isPlayed = true;
        }

        // The place is relative to the content, so it stays valid while the list scrolls during
        // the sequence.
        var reward = FindRewardPlace();
        if (isPlayed)
        {
            sequence.Wait(_settings.ScrollToWaveDelay);
            sequence.Append(MoveTo(reward, _settings.ScrollToRewardDuration));
            _progressTween = sequence.TiedTo(SceneObject).OnEnd(() =>
            {
                _progressTween = null;
                foreach (var layout in _missionLayouts)
                    layout.FadeProgressGlow();
                ShowCollectAll();
            });
        }
        else
        {
            ShowCollectAll();
            Follow(reward);
        }

        // Stored as soon as the animation is set up, not when it ends, so closing the window early
        // doesn't play the same progress again.
        _localData.Set(UICampaignProgressModalDataKey, new UICampaignProgressModalData { LastDisplayedMissionIndex = latest.Index, LastDisplayedWaveIndex = latest.WavesPassed - 1 });
    }

    /// <summary>Moves to the end of the mission's bar, and with it while it grows.</summary>
    private void PlayProgress(Sequence sequence, UICampaignMissionProgressLayout layout, int from, int to)
    {
        // The bar's end moves as the bar grows, so its position is read again at each step.
        var end = layout.ProgressBar.FillRightBorder;
        sequence.Append(MoveTo(ToContent(end.Position), _settings.MissionTransitionDuration));
        sequence.Append(layout.UpdateProgressSmooth(from, to).OnStep(() => Follow(ToContent(end.Position))));
    }

    private void ShowCollectAll()
    {
        // The button can be pressed even when it looks disabled; CollectAll then answers with a
        // toast.
        _collectAllButton.IsInteractable = true;
        _collectAllButton.SetEnabledLayout(_campaignRewardsService.GetCollectableWaves().Any());
    }

    /// <summary>
    /// Moves the helper point, not the list; the list is scrolled after it at each step.
    /// </summary>
    private Tween MoveTo(Vector3 place, float duration) => _progressFakePoint.MoveLocalTo(place, duration).OnStep(FollowPoint);

    private void Follow(Vector3 place)
    {
        _progressFakePoint.LocalPosition = place;
        FollowPoint();
    }

    private void FollowPoint() => ScrollRectUtils.ScrollTo(_scroll, _progressFakePoint, 0.5f);

    /// <summary>Relative to the content, which moves while the list follows the point.</summary>
    private Vector3 ToContent(Vector3 position) => _scroll.Content.PointToLocal(position);

    private Vector3 PlaceOf(int mission, int wave) => ToContent(new Vector3(_missionLayouts[mission].GetWaveContainerPosition(wave), 0));

    /// <summary>
    /// The first passed wave whose rewards are waiting, or the first one that gives the requested item; else the next
    /// one that gives anything, or the last one.
    /// </summary>
    private Vector3 FindRewardPlace()
    {
        (int Mission, int Wave)? next = null;
        // Stays at the first wave if no mission has rewards.
        var last = (Mission: 0, Wave: 0);
        foreach (var mission in Missions)
        {
            if (!_campaignRewardsService.GetRewards().TryGetMissionRewards(mission.Index, out var rewards))
                continue;
            for (var wave = 0; wave < mission.TotalWaves; wave++)
            {
                if (!rewards.TryGetWaveRewards(wave, out var waveRewards))
                    continue;
                // Also counts collected waves, so with everything collected the list stops at the
                // last wave that had a reward.
                last = (mission.Index, wave);
                if (waveRewards.IsCollected)
                    continue;
                // A requested item is found even in a wave that isn't passed yet. Without a
                // request, the wave must be passed: with 3 waves passed, index 2 qualifies and 4
                // does not.
                if (string.IsNullOrEmpty(FocusedRewardOnShow) ? wave < mission.WavesPassed : waveRewards.Rewards.Any(reward => reward.Entity.Id == FocusedRewardOnShow))
                    return PlaceOf(mission.Index, wave);
                // Keeps the first uncollected wave, as a fallback if the whole search finds no
                // match.
                next ??= last;
            }
        }

        var (missionIndex, waveIndex) = next ?? last;
        return PlaceOf(missionIndex, waveIndex);
    }

    private void CollectWave(int mission, int wave)
    {
        // Collect before the update, so that the layout shows the wave's new state.
        var granted = _campaignRewardsService.CollectRewards(mission, wave);
        _missionLayouts[mission].UpdateCollectState(wave);
        ShowRewards(granted);
    }

    private void CollectAll()
    {
        // The waves are copied first, because collecting changes which ones are collectable. The
        // outer array makes all collecting happen here and once, before the length is checked.
        EntityQuantity<IRewardable>[] granted = [.. _campaignRewardsService.GetCollectableWaves().ToArray().SelectMany(wave => _campaignRewardsService.CollectRewards(wave.Mission, wave.Wave))];
        if (granted.Length == 0)
        {
            _toastService.Show(_noRewardsText.ToString());
            return;
        }

        foreach (var layout in _missionLayouts)
            layout.UpdateCollectState();
        _collectAllButton.SetEnabledLayout(false);
        ShowRewards(granted);
    }

    private void ShowRewards(IEnumerable<EntityQuantity<IRewardable>> granted) => _rewardsDisplayModal.Show([.. granted.Select(_cardDataFactory.Create)]);

    /// <summary>The player's progress at the last look.</summary>
    public sealed class UICampaignProgressModalData
    {
        public int LastDisplayedMissionIndex;
        /// <summary>
        /// An index, not a count: -1 means that no wave has been shown, and one more gives the
        /// first wave to play.
        /// </summary>
        public int LastDisplayedWaveIndex = -1;
    }
}
