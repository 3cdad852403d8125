namespace Vortane.Core.UI.Screens;

/// <summary>A window that can only be confirmed.</summary>
public class UIConfirmationWindow : UIAnswerWindow<UIConfirmationWindow>;
