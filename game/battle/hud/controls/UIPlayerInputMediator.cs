/*
 * Gives other code one place to reach the player's buttons, and two switches for the group of
 * controls. The switches are independent: SetActive turns the object of the group on and off,
 * while SetHandy changes only its opacity. Controls that are hidden while dimmed are therefore
 * still dimmed when they come back, until SetHandy(true) is called.
 */
namespace Vortane.Core.UI;

/// <inheritdoc cref="IUIPlayerInputMediator"/>
public sealed class UIPlayerInputMediator : SceneComponent, IUIPlayerInputMediator
{
    private const float IdleAlpha = 0.35f;

    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;

    /// <summary>The controls that need a standing hero. The mode of the battle fades the panel around them.</summary>
    [Authored] private CanvasGroup _controls = null!;

    [Authored, Fill(From.Children, inactive: true)] private UltimateButton _ultimateButton = null!;
    /// <summary>
    /// Two fields share this type, so neither has a Fill, and each must be assigned by hand. The
    /// same goes for the two voice buttons.
    /// </summary>
    [Authored] private AbilityButton _abilityButton = null!;
    [Authored] private AbilityButton _extraAbilityButton = null!;
    [Authored, Fill(From.Children, inactive: true)] private ReloadButton _reloadButton = null!;
    [Authored, Fill(From.Children, inactive: true)] private WeaponPanel _weaponPanel = null!;
    [Authored, Fill(From.Children, inactive: true)] private DodgeButton _dodgeButton = null!;
    [Authored] private VoiceChatButton _muteParticipantsButton = null!;
    [Authored] private VoiceChatButton _muteSelfButton = null!;
    [Authored, Fill(From.Children, inactive: true)] private FixedJoystick _moveJoystick = null!;

    /// <summary>Fades the whole panel.</summary>
    public ISmoothActivator SmoothActivator => _smoothActivator;

    public IUltimateButton UltimateButton => _ultimateButton;

    public IAbilityButton AbilityButton => _abilityButton;

    public IAbilityButton ExtraAbilityButton => _extraAbilityButton;

    public IReloadButton ReloadButton => _reloadButton;

    public WeaponPanel WeaponPanel => _weaponPanel;

    public IDodgeButton DodgeButton => _dodgeButton;

    public IVoiceChatButton MuteParticipantsButton => _muteParticipantsButton;

    public IVoiceChatButton MuteSelfButton => _muteSelfButton;

    public FixedJoystick MoveJoystick => _moveJoystick;

    /// <summary>
    /// A running cooldown goes on meanwhile, because its countdown checks only whether the button
    /// itself is active.
    /// </summary>
    public void SetActive(bool isActive) => _controls.SceneObject.Active = isActive;

    /// <summary>
    /// Changes the look alone: whether each button is interactable stays as it was set.
    /// </summary>
    public void SetHandy(bool isHandy) => _controls.Alpha = isHandy ? 1 : IdleAlpha;
}
