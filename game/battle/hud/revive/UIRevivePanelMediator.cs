/*
 * Offers the player a revive for currency or for a rewarded video, and reports the outcome once
 * through a callback. TryShow only decides and counts; it does not open the panel, and
 * SetCloseCallback must have run before the panel closes for a result to be delivered. The three
 * buttons and the timer lead to Pay, Watch and Discard, which act only while the panel is open and
 * no choice is in progress. BeginChoice and EndChoice bracket slow actions by setting _isChoosing
 * and pausing the countdown, and the successful or discarding paths end in Close.
 */
using System.Globalization;

namespace Vortane.Core.UI.Battle.RevivePanel;

/// <inheritdoc cref="IUIRevivePanelMediator"/>
public sealed class UIRevivePanelMediator : SceneComponent, IUIRevivePanelMediator
{
    /// <summary>The typo has to stay: players have saved values under this name.</summary>
    private const string DeathSkipsPrefsKeyName = "DeathScips";

    private const string CurrencyCountParameterName = "ITEMS_COUNT";
    private const string AdPlacement = "resurrection";

    [Authored] private RevivePanelConfig _config = null!;
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored] private UIButton _currencyButton = null!;
    [Authored] private LocalText _currencyCountParamsManager = null!;
    [Authored] private Image _currencyIcon = null!;
    [Authored] private UIButton _adsButton = null!;
    [Authored] private UIButton _closeButton = null!;
    [Authored] private ReviveTimerUpdater _timerUpdater = null!;
    [Authored] private UIReviveGoldOfferMediator _goldOfferMediator = null!;

    /// <summary>
    /// Counts the calls to TryShow that returned true on this component; it is not saved, unlike
    /// _deathSkipsCount.
    /// </summary>
    private int _showsCount;
    private int _deathSkipsCount;
    private IAdsService _adsService = null!;
    private ReviveService _reviveService = null!;
    private CurrencyService _currencyService = null!;
    private IRewardedVideoErrorService _rewardedVideoErrorService = null!;
    private CurrencyPlacements _currencyPlacements = null!;
    private Action<RevivePanelResult>? _closeCallback;

    /// <summary>
    /// The player has pressed a button whose action takes time: until it has ended, the countdown is paused and other
    /// presses are ignored.
    /// </summary>
    private bool _isChoosing;

    public ISmoothActivator SmoothActivator => _smoothActivator;

    /// <summary>True until it begins to fade out.</summary>
    private bool IsOpen => this.Exists() && _smoothActivator.IsActive;

    [Inject]
    public void ComponentConstructor(
        IAdsService adsService, ReviveService reviveService, CurrencyService currencyService, IRewardedVideoErrorService rewardedVideoErrorService,
        CurrencyPlacements currencyPlacements)
    {
        _adsService = adsService;
        _reviveService = reviveService;
        _currencyService = currencyService;
        _rewardedVideoErrorService = rewardedVideoErrorService;
        _currencyPlacements = currencyPlacements;
        _deathSkipsCount = World.Saved.GetInt(DeathSkipsPrefsKeyName);
        _timerUpdater.SetSeconds((float)_config.TimerDuration.TotalSeconds);
        _currencyCountParamsManager.Set(CurrencyCountParameterName, _config.Price.Count.ToString(CultureInfo.InvariantCulture), translate: true);
        _currencyIcon.Sprite = _config.Price.Currency.GetSmallIcon();
    }

    /// <summary>
    /// Lets the first deaths pass without an offer, then allows it up to the mission limit. With
    /// DeathsSkip 2 and nothing saved, two calls return false and save 1 and 2, and the third
    /// returns true. Once the mission limit is reached, nothing more is counted.
    /// </summary>
    public bool TryShow()
    {
        if (_showsCount >= _config.LimitPerMission)
            return false;
        if (_deathSkipsCount >= _config.DeathsSkip)
        {
            _showsCount++;
            return true;
        }

        World.Saved.Set(DeathSkipsPrefsKeyName, ++_deathSkipsCount);
        return false;
    }

    public void SetCloseCallback(Action<RevivePanelResult> closeCallback) => _closeCallback = closeCallback;

    protected override void WhenCreated()
    {
        _currencyButton.Clicked.Add(Pay);
        _adsButton.Clicked.Add(Watch);
        _closeButton.Clicked.Add(Discard);
        _timerUpdater.TimerElapsed += Discard;
    }

    /// <summary>
    /// Closes everything over the panel: the team may have been revived otherwise while the player was buying gems, or
    /// was reading that there is no advertisement.
    /// </summary>
    protected override void WhenDisabled()
    {
        _goldOfferMediator.Close();
        if (_isChoosing)
            _rewardedVideoErrorService.HideUnavailable();
        _isChoosing = false;
    }

    private void Pay()
    {
        if (!IsOpen || _isChoosing)
            return;
        if (!_currencyService.HasEnough(_config.Price))
        {
            // The countdown has to stop before the offer appears, or it could discard the panel
            // while the player is buying. EndChoice resumes it, and the player then has to press
            // the button again to pay.
            BeginChoice();
            _goldOfferMediator.Show(EndChoice);
            return;
        }

        // Revive comes before the deduction so that a refused revive costs nothing; the panel then
        // stays open and the countdown goes on.
        if (!_reviveService.Revive())
            return;
        _currencyPlacements.RegisterPlacement(CurrencyPlacements.REVIVE);
        _currencyService.Deduct(_config.Price);
        Close(RevivePanelResult.Activated);
    }

    private void Watch()
    {
        if (IsOpen && !_isChoosing)
            WatchAsync().Forget();
    }

    private async Task WatchAsync()
    {
        BeginChoice();
        var isSeen = false;
        try
        {
            isSeen = (await _adsService.ShowRewardedVideoAsync(AdPlacement)).Success;
        }
        finally
        {
            // Runs after an exception too, because isSeen is then still false. The choice stays in
            // progress until the message calls EndChoice.
            if (!isSeen && IsOpen)
                _rewardedVideoErrorService.ShowUnavailable(EndChoice);
        }

        // The team may have been revived otherwise meanwhile.
        if (isSeen && IsOpen)
            Close(_reviveService.Revive() ? RevivePanelResult.Activated : RevivePanelResult.Discarded);
    }

    private void Discard()
    {
        if (IsOpen && !_isChoosing)
            Close(RevivePanelResult.Discarded);
    }

    private void BeginChoice()
    {
        _isChoosing = true;
        _timerUpdater.PauseTimer();
    }

    /// <summary>
    /// Also works as a late callback: if the panel has closed meanwhile, the flag is cleared but
    /// the countdown stays paused.
    /// </summary>
    private void EndChoice()
    {
        _isChoosing = false;
        if (IsOpen)
            _timerUpdater.ContinueTimer();
    }

    private void Close(RevivePanelResult result)
    {
        // Fading starts before the callback runs, so IsOpen is already false for any press or
        // timer event that the callback causes. The field is emptied before the call, so a result
        // is delivered once at most and a callback set from inside the call is kept.
        _smoothActivator.Deactivate();
        var callback = _closeCallback;
        _closeCallback = null;
        callback?.Invoke(result);
    }
}
