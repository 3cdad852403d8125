namespace Vortane.Core.UI;

public sealed class UIGameVersion : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Text _text = null!;

    public void Set(string version) => _text.Content = $"V. {version}";
}
