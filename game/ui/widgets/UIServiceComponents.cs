namespace Vortane.Core.UI;

/// <summary>Small elements that every screen leaves room for.</summary>
public sealed class UIServiceComponents : SceneComponent
{
    [Authored] private UIGameVersion _gameVersion = null!;
    [Authored] private UIPlayerIdentity _playerIdentity = null!;

    public UIGameVersion GameVersion => _gameVersion;
    public UIPlayerIdentity PlayerIdentity => _playerIdentity;
}
