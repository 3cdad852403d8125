namespace Vortane.Core.UI.Screens.Main;

/// <summary>
/// Shows the current mission and how many of its waves are passed. Progress since the last visit is animated. The
/// player can do nothing else meanwhile, so it is short, and leaving the screen ends it.
/// </summary>
public sealed class UIMainScreenMissionController : SceneComponent
{
    [Authored] private UIMissionCard _missionCard = null!;

    /// <summary>A copy of the card for the won mission, which flies away from the next one.</summary>
    [Authored] private UIMissionCard _missionCardDouble = null!;

    /// <summary>Above the name on the card. The last mission stays there after it is won.</summary>
    [Authored] private LocalText _missionWord = null!;

    [Authored] private UIMissionBriefingWidget _briefingWidget = null!;
    [Authored] private CanvasGroup _wavesGroup = null!;
    [Authored] private CanvasGroup _passedGroup = null!;
    [Authored] private Slider _progressBar = null!;
    [Authored] private Image _progressBarGlow = null!;
    [Authored] private LocalText _wavesProgress = null!;

    /// <summary>Above the screen, but below its windows: some of them open automatically.</summary>
    [Authored] private SceneObject _eventBlocker = null!;

    [Authored] private Transform _doubleTransitionTarget = null!;

    /// <summary>All times are in seconds.</summary>
    [Authored] private float _animationDelay = 1.5f;

    [Authored] private float _progressTransitionDuration = 1.5f;
    [Authored] private float _progressGlowTransitionDuration = 0.5f;
    [Authored] private float _fxDuration = 1;

    /// <summary>Each of the two fades takes half of it.</summary>
    [Authored] private float _bestResultToPassedTransitionDuration = 1;

    [Authored] private float _cardTransitionDelay = 1.5f;
    [Authored] private float _cardTransitionDuration = 1.5f;

    private Tween? _animation;

    private float HalfSwap => _bestResultToPassedTransitionDuration / 2;

    public void SetMission(ICampaignMissionProgressModel mission) => Show(mission, mission.WavesPassed);

    public void SetMission(ICampaignMissionProgressModel mission, int prevWavesPassed)
    {
        Show(mission, prevWavesPassed);
        Play(World.Tweens.Sequence()
            .Wait(_animationDelay)
            .Append(_progressBarGlow.FadeTo(1, _progressGlowTransitionDuration))
            .Append(MoveProgress(prevWavesPassed, mission.WavesPassed, mission.TotalWaves))
            .Append(_progressBarGlow.FadeTo(0, _progressGlowTransitionDuration)));
    }

    public void SetMission(ICampaignMissionProgressModel prevMission, int prevMissionWavesPassed, ICampaignMissionProgressModel nextMission)
    {
        Show(nextMission, 0);
        ShowProgress(prevMissionWavesPassed, prevMission.TotalWaves);
        _missionCardDouble.SetData(prevMission);
        _missionCardDouble.SetActiveSelf(true);
        _missionCardDouble.SetActiveName(true);
        Play(World.Tweens.Sequence()
            .Wait(_animationDelay)
            .Append(_progressBarGlow.FadeTo(1, _progressGlowTransitionDuration))
            .Append(MoveProgress(prevMissionWavesPassed, prevMission.TotalWaves, prevMission.TotalWaves))
            .Wait(_fxDuration)
            .Append(Disappear(_wavesGroup))
            .Append(Appear(_passedGroup))
            .Wait(_cardTransitionDelay)
            .Append(_missionCardDouble.FadeName(0, HalfSwap).OnEnd(() => _missionCardDouble.SetActiveName(false)))
            .Append(FlyOff())
            .Join(_missionCardDouble.FadeSelf(0, _cardTransitionDuration).OnEnd(() => _missionCardDouble.SetActiveSelf(false)))
            .Call(() => ShowProgress(nextMission.WavesPassed, nextMission.TotalWaves))
            .Append(Disappear(_passedGroup))
            .Join(_progressBarGlow.FadeTo(0, _progressGlowTransitionDuration))
            .Append(Appear(_wavesGroup)));
    }

    /// <summary>Moves the bar and counts whole waves beside it.</summary>
    public Task UpdateProgressAsync(int fromWavesPassed, int toWavesPassed, int totalWaves)
    {
        ShowProgress(fromWavesPassed, totalWaves);
        return MoveProgress(fromWavesPassed, toWavesPassed, totalWaves).Ended;
    }

    protected override void WhenCreated()
    {
        _missionCardDouble.SetActiveSelf(false);
        _eventBlocker.Active = false;
    }

    protected override void WhenDisabled() => _animation?.Complete();

    private static Tween Disappear(CanvasGroup group, float duration) => group.FadeTo(0, duration).OnEnd(() => group.SceneObject.Active = false);

    private Tween Disappear(CanvasGroup group) => Disappear(group, HalfSwap);

    private Sequence Appear(CanvasGroup group) => World.Tweens.Sequence().Call(() => group.SceneObject.Active = true).Append(group.FadeTo(1, HalfSwap));

    private void Show(ICampaignMissionProgressModel mission, int wavesPassed)
    {
        _animation?.Complete();
        _briefingWidget.SetMission(mission);
        _missionCardDouble.SetActiveSelf(false);
        _missionCard.SetData(mission);
        _missionWord.Term = mission.IsCompleted ? "Menu/MissionWon" : "Menu/Mission";
        (_passedGroup.SceneObject.Active, _passedGroup.Alpha) = (false, 0);
        (_wavesGroup.SceneObject.Active, _wavesGroup.Alpha) = (true, 1);
        _progressBarGlow.Color = _progressBarGlow.Color with { A = 0 };
        ShowProgress(wavesPassed, mission.TotalWaves);
    }

    private void Play(Sequence animation)
    {
        _eventBlocker.Active = true;
        _animation = animation.TiedTo(SceneObject).OnEnd(() =>
        {
            _animation = null;
            _eventBlocker.Active = false;
        });
    }

    private Tween MoveProgress(int from, int to, int total) => World.Tweens.To(() => from, (float waves) => ShowProgress(waves, total), to, _progressTransitionDuration, _progressBar);

    private void ShowProgress(float wavesPassed, int totalWaves)
    {
        _progressBar.Value = wavesPassed / totalWaves;
        _wavesProgress.Set("PROGRESS", $"{(int)wavesPassed}/{totalWaves}");
    }

    /// <summary>Both ends are read in every step, because the window may be resized meanwhile.</summary>
    private Tween FlyOff() => World.Tweens.To(
        () => 0f,
        way => _missionCardDouble.Transform.Position = Vector3.Lerp(_missionCard.Transform.Position, _doubleTransitionTarget.Position, way),
        1,
        _cardTransitionDuration,
        _missionCardDouble.Transform);
}
