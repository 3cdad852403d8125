/*
 * Builds one mission's row of wave containers and keeps them and the progress bar in step with the
 * campaign services. Constructor has to run first, since it sets the mission and fills the list
 * that the other methods index by wave. Lengths of the bar are read from where the containers
 * stand at the time of the call. Progress is either set at once by UpdateProgressImmediate or
 * played by UpdateProgressSmooth, which opens each container and then settles it.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A mission in the campaign's list: its waves in a row, over a bar up to the last passed one.</summary>
public sealed class UICampaignMissionProgressLayout : SceneComponent
{
    [Authored] private UICampaignWaveRewardsContainer _rewardsContainerTemplate = null!;
    [Authored] private UICampaignWaveContainer _emptyContainerTemplate = null!;
    [Authored] private UIMissionProgressBar _progressBar = null!;
    [Authored] private LocalText _name = null!;
    [Authored] private UICampaignMissionProgressSettings _settings = null!;

    private readonly List<UICampaignWaveContainer> _containers = [];
    private ScrollView? _list;
    private int _missionIndex;
    private CampaignService _campaignService = null!;
    private CampaignRewardsService _campaignRewardsService = null!;
    private IPool<UIGenericCard> _cardsPool = null!;
    private RewardCardDataFactory _cardDataFactory = null!;

    /// <summary>The mission's index and the wave's.</summary>
    public event Action<int, int>? CollectWaveRewardsClicked;

    public UIMissionProgressBar ProgressBar => _progressBar;

    private ICampaignMissionProgressModel Mission => _campaignService.GetProgress().Missions[_missionIndex];

    /// <summary>
    /// Counts from zero: 3 passed waves give 2, and none gives -1, for which the loops do nothing
    /// and PlaceOf returns 0.
    /// </summary>
    private int LastPassedWave => Mission.WavesPassed - 1;

    /// <summary>Called by the list, which creates one of these for each mission.</summary>
    public void Constructor(
        int missionIndex, CampaignService campaignService, CampaignRewardsService campaignRewardsService, IPool<UIGenericCard> cardsPool, RewardCardDataFactory cardDataFactory)
    {
        _missionIndex = missionIndex;
        _campaignService = campaignService;
        _campaignRewardsService = campaignRewardsService;
        _cardsPool = cardsPool;
        _cardDataFactory = cardDataFactory;
        _name.ShowMission(Mission);
        // The last wave stays out of the loop because it gets a rewards container even without
        // rewards, as it also shows the next mission. With 5 waves the loop builds 0 to 3, and
        // wave 4 follows it.
        var last = Mission.TotalWaves - 1;
        for (var wave = 0; wave < last; wave++)
            _containers.Add(FindRewards(wave) is { } rewards ? CreateRewardsContainer(wave, rewards.Rewards) : CreateEmptyContainer(wave));
        var lastContainer = CreateRewardsContainer(last, FindRewards(last)?.Rewards ?? []);
        lastContainer.SetMission(_campaignService.GetProgress().Missions.GetSafe(missionIndex + 1));
        lastContainer.SetCompleted(false);
        _containers.Add(lastContainer);
    }

    /// <summary>Lets the bar end below the last wave.</summary>
    public void UpdateProgressBarTransform()
    {
        var bar = (UiRect)_progressBar.Transform;
        bar.AnchorMin = bar.AnchorMin with { X = 0 };
        bar.AnchorMax = bar.AnchorMax with { X = 1 };
        // The anchors span the whole row, so SizeDelta is the difference from its width. With the
        // last wave at 900 in a row of 1000 it is -100, and moving a bar with a centred pivot by
        // half of that, -50, keeps its left end at the row's.
        var offset = PlaceOf(_containers.Count - 1) - ((UiRect)Transform).Size.X;
        bar.SizeDelta = bar.SizeDelta with { X = offset };
        bar.AnchoredPosition = bar.AnchoredPosition with { X = offset / 2 };
    }

    public void UpdateLayout() => UpdateProgressBarTransform();

    public void UpdateProgressImmediate(int toWaveIndexInclusive)
    {
        // Never goes past what the service reports as passed: asked for wave 6 with 4 waves
        // passed, it stops at 3.
        var last = Math.Min(toWaveIndexInclusive, LastPassedWave);
        for (var wave = 0; wave < _containers.Count; wave++)
        {
            _containers[wave].SetCompleted(wave <= last);
            // Has to follow SetCompleted, which shows a wave with rewards as ready to collect and
            // would undo the collected state.
            if (wave <= last)
                UpdateCollectState(wave);
        }

        var size = PlaceOf(last);
        _progressBar.SetGlowAlpha(0);
        _progressBar.SetGlowSize(size);
        _progressBar.SetSize(size);
    }

    /// <summary>Lets the bar grow wave by wave; each of them opens when the bar has reached it.</summary>
    public Sequence UpdateProgressSmooth(int fromWaveIndexInclusive, int toWaveIndexInclusive)
    {
        var last = Math.Min(toWaveIndexInclusive, LastPassedWave);
        _progressBar.SetGlowSize(PlaceOf(last));
        _progressBar.SetGlowAlpha(0);
        var sequence = World.Tweens.Sequence();
        // The waves start after the glow has faded in, one after another. With a glow time of 0.5
        // and a wave time of 1, waves 2 to 4 start at 0.5, 1.5 and 2.5.
        var at = _settings.WaveProgressGlowTransitionDuration;
        sequence.Insert(0, _progressBar.DoGlowFade(1, at));
        for (var wave = fromWaveIndexInclusive; wave <= last; wave++)
        {
            // The callback runs after the loop is over and would see the final value of the shared
            // loop variable without this copy.
            var reached = wave;
            sequence.Insert(at, World.Tweens
                .To(() => _progressBar.Size, _progressBar.SetSize, PlaceOf(wave), _settings.WaveProgressTransitionDuration, _progressBar)
                .Eased(Ease.Linear)
                .OnEnd(() => Open(reached)));
            at += _settings.WaveProgressTransitionDuration;
        }

        return sequence;
    }

    protected override void WhenStarted() => _list = GetAbove<ScrollView>();

    /// <summary>The name of a mission that is wider than the list stays visible.</summary>
    protected override void LateFrame()
    {
        var (own, name) = ((UiRect)Transform, (UiRect)_name.Transform);
        var hidden = _list is null ? 0 : own.PointToLocal(_list.Viewport.Corners.LowerLeft).X - own.PointToLocal(own.Corners.LowerLeft).X;
        // In a row of 1000 with a name of 200, a hidden part of 300 moves the name by 300, and one
        // of 900 by only 800, so it stops at the row's end. The inner Max is needed because Clamp
        // throws when its upper bound is below the lower one.
        name.AnchoredPosition = name.AnchoredPosition with { X = Math.Clamp(hidden, 0, Math.Max(own.Size.X - name.Size.X, 0)) };
    }

    public Tween FadeProgressGlow() => _progressBar.DoGlowFade(0, _settings.WaveProgressGlowTransitionDuration);

    public void UpdateCollectState()
    {
        for (var wave = 0; wave <= LastPassedWave; wave++)
            UpdateCollectState(wave);
    }

    public void UpdateCollectState(int waveIndex)
    {
        if (FindRewards(waveIndex) is { IsCollected: true } && _containers[waveIndex] is UICampaignWaveRewardsContainer container)
            container.SetCollected(true);
    }

    /// <summary>In world coordinates.</summary>
    public Vector2 GetWaveContainerPosition(int waveIndex)
    {
        var position = _containers[waveIndex].Transform.Position;
        return new Vector2(position.X, position.Y);
    }

    private void Open(int wave)
    {
        // SetCompleted kills the lock's fades and jumps to the end state, so a container that can
        // animate is settled only after its animation.
        if (_containers[wave] is ISmoothCompletable container)
            container.SetCompletedSmooth().OnEnd(() => Settle(wave));
        else
            Settle(wave);
    }

    /// <summary>Its rewards may have been collected while the animation ran.</summary>
    private void Settle(int wave)
    {
        _containers[wave].SetCompleted(true);
        UpdateCollectState(wave);
    }

    /// <summary>The length of the bar at a wave.</summary>
    private float PlaceOf(int wave) => wave < 0 ? 0 : ((UiRect)_containers[wave].Transform).AnchoredPosition.X;

    /// <summary>
    /// Null when the mission or the wave has no entry; any wave but the last then gets an empty
    /// container.
    /// </summary>
    private ICampaignMissionWaveRewardsModel? FindRewards(int wave) =>
        _campaignRewardsService.GetRewards().TryGetMissionRewards(_missionIndex, out var mission) && mission.TryGetWaveRewards(wave, out var rewards) ? rewards : null;

    private UICampaignWaveRewardsContainer CreateRewardsContainer(int wave, IReadOnlyList<EntityQuantity<IRewardable>> rewards)
    {
        var container = World.Container.Copy(_rewardsContainerTemplate, Transform);
        // The pool has to be there before SetRewards, and the rewards before SetCompleted, which
        // chooses its look by their count.
        container.Constructor(_cardsPool, _cardDataFactory);
        container.SetWave(wave);
        container.SetRewards(rewards);
        container.SetMission(null);
        container.SetCompleted(false);
        container.CollectRewardsClicked += clicked => CollectWaveRewardsClicked?.Invoke(_missionIndex, clicked.WaveIndex);
        return container;
    }

    private UICampaignWaveContainer CreateEmptyContainer(int wave)
    {
        var container = World.Container.Copy(_emptyContainerTemplate, Transform);
        container.SetWave(wave);
        container.SetCompleted(false);
        return container;
    }
}
