namespace Vortane.Core.UI.Screens.Main;

/// <param name="IsHighlighted">The player is looking at it; he may choose it then.</param>
/// <param name="IsNew">He can have it and has not looked at it yet.</param>
public readonly record struct AvatarCardData(PlayerAvatarConfig Config, bool IsSelected, bool IsHighlighted, bool IsNew, bool IsLocked);
