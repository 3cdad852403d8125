/*
 * Gives access to two labels, the game version and the player's id. Whoever knows the values
 * passes them to the Set methods; nothing is fetched here.
 */
namespace Vortane.Core.UI;

/// <summary>Small things that lie over every screen.</summary>
public sealed class UIServiceComponents : SceneComponent
{
    [Authored] private UIGameVersion _gameVersion = null!;
    [Authored] private UIPlayerIdentity _playerIdentity = null!;

    public UIGameVersion GameVersion => _gameVersion;
    public UIPlayerIdentity PlayerIdentity => _playerIdentity;
}

public sealed class UIGameVersion : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Text _text = null!;

    public void Set(string version) => _text.Content = $"V. {version}";
}

/// <summary>Shows who is signed in; a tap copies it.</summary>
public sealed class UIPlayerIdentity : SceneComponent, IClick
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Text _text = null!;

    /// <summary>
    /// Kept apart from the label, so that a tap copies the bare id without the "UID: " prefix.
    /// </summary>
    private string _uid = "";

    public void Set(string uid)
    {
        _uid = uid;
        _text.Content = $"UID: {uid}";
    }

    /// <summary>
    /// The pointer isn't used, so a click without one works as well.
    /// </summary>
    public void Click(PointerEvent? pointer) => World.Device.Clipboard = _uid;
}
