namespace Vortane.Core.UI.Screens.Main;

/// <param name="IsHighlighted">The player is looking at it, and may choose it.</param>
/// <param name="IsNew">It is available, but the player has not looked at it yet.</param>
public readonly record struct AvatarCardData(PlayerAvatarConfig Config, bool IsSelected, bool IsHighlighted, bool IsNew, bool IsLocked);
