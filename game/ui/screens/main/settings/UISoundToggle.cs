namespace Vortane.Core.UI.Screens.Main;

/// <summary>Whether something is heard.</summary>
public sealed class UISoundToggle : Toggle;
