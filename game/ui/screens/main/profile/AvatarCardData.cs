namespace Vortane.Core.UI.Screens.Main;

/// <param name="IsHighlighted">Whether the player is looking at it, and may choose it.</param>
/// <param name="IsNew">Whether it is available, but the player has not looked at it yet.</param>
public readonly record struct AvatarCardData(PlayerAvatarConfig Config, bool IsSelected, bool IsHighlighted, bool IsNew, bool IsLocked);
