/*
 * Switches one button between two states: a caption while the bonus is available, and a countdown
 * while it is not. ShowText chooses the state and is called on enabling, after a bonus was
 * received and when a countdown ends. CountDown runs as a routine and calls ShowText last, which
 * closes the circle. Separately, the component is registered as a job while enabled, and its Tick
 * plays the button's effect.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Gives a bonus for an advertisement at intervals, and counts down to the next one.</summary>
public sealed class UIMainScreenAdBonusController : SceneComponent, ITickableJob
{
    [Authored] private ButtonLayout _button = null!;
    [Authored] private RewardLayout _reward = null!;
    [Authored] private UIPosterPurchase _posterPurchase = null!;
    [Authored] private UIRewardsDisplayModal _rewardsDisplayModal = null!;
    [Authored] private Term _bonusCooldownToast;
    [Authored] private float _buttonStrokeEffectInterval = 6;

    private AdBonusService _adsService = null!;
    private IToastService _toastService = null!;
    private ITimeService _timeService = null!;
    private RewardCardDataFactory _cardDataFactory = null!;
    private TickableJobService _jobService = null!;
    private Routine? _timerRoutine;

    public float TickInterval => _buttonStrokeEffectInterval;

    [Inject]
    public void Constructor(AdBonusService adsService, IToastService toastService, ITimeService timeService, RewardCardDataFactory cardDataFactory, TickableJobService jobService)
    {
        _adsService = adsService;
        _toastService = toastService;
        _timeService = timeService;
        _cardDataFactory = cardDataFactory;
        _jobService = jobService;
    }

    public void Tick()
    {
        // The effect invites a press, so it is left out during the countdown.
        if (_adsService.IsAvailable())
            _button.StrokeEffect.Run();
    }

    protected override void WhenStarted()
    {
        _button.Button.Clicked.Add(Press);
        // The reward's picture and amount are set once, and do not change with the countdown.
        var reward = _adsService.GetBonusData().Reward;
        _reward.Icon.Sprite = reward.Entity.GetMediumIcon();
        // With a plus sign, because otherwise it looks like a price.
        _reward.Count.Content = $"+{((long)reward.Quantity).ToShortNotation()}";
    }

    protected override void WhenEnabled()
    {
        _jobService.RegisterJob(this);
        // A countdown ends when another screen covers this one.
        ShowText();
    }

    protected override void WhenDisabled() => _jobService.UnregisterJob(this);

    private void Press()
    {
        // The button can be pressed during the countdown too. It then explains itself with a toast
        // and starts no advertisement.
        if (!_adsService.IsAvailable())
        {
            _toastService.Show(_bonusCooldownToast.ToString());
            return;
        }

        _posterPurchase.Begin(_adsService.ShowAdAsync, rewards =>
        {
            // The button is brought up to date first, so it shows the right state behind the
            // rewards window.
            ShowText();
            _rewardsDisplayModal.Show([.. rewards.Select(_cardDataFactory.Create)]);
        });
    }

    private void ShowText()
    {
        // At most one countdown may write to the button, so the previous one is stopped before a
        // new one can start.
        _timerRoutine?.Stop();
        var isAvailable = _adsService.IsAvailable();
        // Switched off before the countdown writes its own text to the button. When the bonus is
        // available again, Refresh puts the caption back over the last time shown.
        _button.Localize.SwitchedOn = isAvailable;
        if (isAvailable)
            _button.Localize.Refresh();
        else
            _timerRoutine = this.Run(CountDown);
    }

    private async Task CountDown(CancellationToken token)
    {
        // The time left is computed anew from the clock in each pass, so late wake-ups do not add
        // up. The var pattern always matches and only names the value; the comparison ends the
        // loop. With 90 seconds left the button shows 00:01:30.
        while (_adsService.GetBonusData().AvailabilityTime - _timeService.UtcNow is var left && left >= TimeSpan.Zero)
        {
            _button.Text.Content = left.ToString(@"hh\:mm\:ss");
            await Wait.RealSeconds(1, token);
        }

        // The last pass may have shown a second or so, so zero is written explicitly and stays for
        // half a second.
        _button.Text.Content = TimeSpan.Zero.ToString(@"hh\:mm\:ss");
        await Wait.RealSeconds(0.5, token);
        // Asks the service again instead of assuming the bonus is ready. If it is not, a new
        // countdown starts. This has to be the last step, because ShowText stops the routine that
        // is running it.
        ShowText();
    }

    public sealed class ButtonLayout
    {
        [Authored] public Button Button = null!;
        [Authored] public UIButtonStrokeEffect StrokeEffect = null!;
        [Authored] public Text Text = null!;

        /// <summary>Shows the caption while the bonus is available.</summary>
        [Authored] public LocalText Localize = null!;
    }

    public sealed class RewardLayout
    {
        [Authored] public Image Icon = null!;
        [Authored] public Text Count = null!;
    }
}
