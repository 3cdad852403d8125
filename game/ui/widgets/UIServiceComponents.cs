namespace Vortane.Core.UI;

/// <summary>The texts with the game's version and the player's identifier, which belong to no single screen.</summary>
public sealed class UIServiceComponents : SceneComponent
{
    [Authored] private UIGameVersion _gameVersion = null!;
    [Authored] private UIPlayerIdentity _playerIdentity = null!;

    public UIGameVersion GameVersion => _gameVersion;
    public UIPlayerIdentity PlayerIdentity => _playerIdentity;
}
