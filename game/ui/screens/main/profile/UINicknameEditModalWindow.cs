/*
 * Runs the nickname dialog from prefilled field to stored name. Show subscribes to the button and
 * the field, and each edit passes through UpdateButton, whose validation result also decides
 * whether submitting the field counts. Confirm checks the price, then the name, then waits for the
 * player service while the UI is blocked. Hide drops the subscriptions, so they exist only while
 * the window is shown.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Lets the player write another name. The first change is free.</summary>
public sealed class UINicknameEditModalWindow : UIModalWindow
{
    [Authored] private TextField _inputField = null!;
    [Authored] private UIButton _confirmButton = null!;
    [Authored] private ConfirmButtonLayout _activeButtonLayout = null!;
    [Authored] private ConfirmButtonLayout _inactiveButtonLayout = null!;
    [Authored] private SceneObject _uiBlocker = null!;
    [Authored] private PlayerNicknameValidator _validator = null!;
    [Authored] private Term _refusedToast;

    private readonly Subscriptions _subscriptions = new();
    private IUIService _uiService = null!;
    private PlayerService _playerService = null!;
    private CurrencyService _currencyService = null!;
    private IToastService _toastService = null!;

    [Inject]
    public void Constructor(IUIService uiService, PlayerService playerService, CurrencyService currencyService, IToastService toastService)
    {
        _uiService = uiService;
        _playerService = playerService;
        _currencyService = currencyService;
        _toastService = toastService;
    }

    public override void Show()
    {
        // A second Show while open would subscribe the handlers twice and overwrite what the
        // player has typed.
        if (IsShown)
            return;
        base.Show();
        _inputField.SetSilently(_playerService.GetNickname().Nickname);
        // The field was filled silently, so the button's state has to be worked out here rather
        // than by the Changed handler.
        UpdateButton();
        _subscriptions.Add(_confirmButton.Clicked, Confirm);
        _subscriptions.Add(_inputField.Changed, _ => UpdateButton());
        // Submitting the field bypasses the button, so this route has to check for itself that the
        // button is enabled.
        _subscriptions.Add(_inputField.Submitted, _ => ConfirmIfValid());
        _inputField.FocusOnAll();
    }

    public override void Hide()
    {
        _subscriptions.Dispose();
        base.Hide();
    }

    private void UpdateButton()
    {
        _confirmButton.IsInteractable = _validator.Validate(_inputField.Text);
        var nickname = _playerService.GetNickname();
        // Both looks are filled on each edit, because typing can switch the button between them.
        _activeButtonLayout.Show(nickname);
        _inactiveButtonLayout.Show(nickname);
    }

    private void ConfirmIfValid()
    {
        if (_confirmButton.IsInteractable)
            Confirm();
    }

    private void Confirm() => ConfirmAsync().Forget();

    private async Task ConfirmAsync()
    {
        var nickname = _playerService.GetNickname();
        // A free first change skips the balance check: WasChanged is false, so HasEnough isn't
        // asked. When the balance is too low, the method ends before anything is sent and without
        // calling Hide.
        if (nickname.WasChanged && !_currencyService.HasEnough(nickname.EditPrice))
        {
            _uiService.RedirectToShopForCurrency(_currencyService.Configs[nickname.EditPrice.CurrencyId]);
            return;
        }

        if (!_playerService.IsNicknameValid(_inputField.Text, out var errorMessage))
        {
            _toastService.Show(errorMessage.ToString());
            return;
        }

        // The old name is kept because the same model is read again after the await, which relies
        // on the service updating that object. With old "Ann" and wanted "Bob", a model that still
        // says "Ann" means refusal; submitting "Ann" unchanged shows no toast.
        var (old, wanted) = (nickname.Nickname, _inputField.Text);
        await _uiBlocker.BlockDuring(() => _playerService.SetNicknameAsync(wanted));
        // The name may be taken, or the connection may be down: without a message the player would wonder why the old
        // name is still there.
        if (wanted != old && nickname.Nickname == old)
            _toastService.Show(_refusedToast.ToString());
        // The window can be destroyed during the await. If it still exists it closes, after a
        // refusal as well.
        if (this.Exists())
            Hide();
    }

    /// <summary>What a change costs, on one of the button's two looks.</summary>
    public sealed class ConfirmButtonLayout
    {
        [Authored] public UIPriceWidget Price = null!;
        [Authored] public SceneObject Free = null!;

        public void Show(IPlayerNicknameModel nickname)
        {
            // The two parts exclude each other, and the price is written only when it will be
            // seen.
            Free.Active = !nickname.WasChanged;
            Price.SceneObject.Active = nickname.WasChanged;
            if (nickname.WasChanged)
                Price.SetPrice(nickname.EditPrice);
        }
    }
}
