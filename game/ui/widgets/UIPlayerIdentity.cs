namespace Vortane.Core.UI;

/// <summary>Shows the signed-in player's identifier; a tap copies it.</summary>
public sealed class UIPlayerIdentity : SceneComponent, IClick
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Text _text = null!;

    private string _uid = "";

    public void Set(string uid)
    {
        _uid = uid;
        _text.Content = $"UID: {uid}";
    }

    public void Click(PointerEvent? pointer) => World.Device.Clipboard = _uid;
}
