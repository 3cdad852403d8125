using Corestone.Runtime.FSM;

namespace Vortane.Core.UI;

/// <summary>
/// The way out of a battle: Escape or the button, then a question. The hero stands still while the question is open,
/// and also while this menu is hidden, because nothing is played then.
/// </summary>
public sealed class UIBattleMenuMediator : SceneComponent, ISmoothActivation
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIDialogWindow _dialogView = null!;
    [Authored] private Button _exitButton = null!;
    [Authored] private Term _titleTerm;
    [Authored] private Term _leaveButtonTerm;
    [Authored] private Term _returnButtonTerm;
    [Authored] private Term _completeTutorialFirstToastTerm;

    private IStateMachine _stateMachine = null!;
    private PlayerInput _playerInput = null!;
    private IToastService _toastService = null!;
    private TutorialMediator? _tutorialMediator;

    /// <summary>The player has decided to leave.</summary>
    public event Action? Leaved;

    public ISmoothActivator SmoothActivator => _smoothActivator;

    /// <summary>The question is on the screen.</summary>
    public bool IsAsking => _dialogView.IsShown;

    [Inject]
    public void ComponentConstructor(IStateMachine stateMachine, PlayerInput playerInput, IToastService toastService, TutorialMediator? tutorialMediator = null)
    {
        _stateMachine = stateMachine;
        _playerInput = playerInput;
        _toastService = toastService;
        _tutorialMediator = tutorialMediator;
    }

    protected override void WhenEnabled()
    {
        _subscriptions.Add(_exitButton.Clicked, OnExitButtonClick);
        _subscriptions.Add(_dialogView.Shown, () => Steer(false));
        _subscriptions.Add(_dialogView.Hidden, () => Steer(true));
        Steer(true);
    }

    protected override void WhenDisabled()
    {
        // The battle may end while the question is still open.
        _dialogView.Hide();
        _subscriptions.Dispose();
        Steer(false);
    }

    protected override void Frame()
    {
        if (!World.Input.WasPressed("<Keyboard>/escape"))
            return;
        if (IsAsking)
            _dialogView.Hide();
        else if (_smoothActivator.IsActive && !_exitButton.IsWaiting)
            OnExitButtonClick();
    }

    private void Steer(bool isSteered)
    {
        if (_playerInput.Exists())
            _playerInput.SceneObject.Active = isSteered;
    }

    private void OnExitButtonClick()
    {
        if (_tutorialMediator is { IsRunning: true })
        {
            _toastService.Show(_completeTutorialFirstToastTerm.ToString());
            return;
        }

        _dialogView
            .SetTitle(_titleTerm.Name)
            .SetCancelButton(_returnButtonTerm.Name)
            .SetConfirmButton(_leaveButtonTerm.Name)
            .OnConfirm(ExitToMainMenu)
            .Show();
    }

    private void ExitToMainMenu()
    {
        _exitButton.IsWaiting = true;
        Leaved?.Invoke();
        _stateMachine.EnterMenuAsync().Forget();
    }
}
