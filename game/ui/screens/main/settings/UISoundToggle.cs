namespace Vortane.Core.UI.Screens.Main;

/// <summary>Selected while a channel is not muted.</summary>
public sealed class UISoundToggle : Toggle;
