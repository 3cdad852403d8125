namespace Vortane.Core.UI;

/// <summary>Makes a list that runs sideways as wide as what it holds; beyond a bound it scrolls.</summary>
public sealed class UIListWidth : SceneComponent
{
    [Authored, Fill(From.Own)] private LayoutElement _element = null!;
    [Authored] private UiRect _content = null!;
    [Authored] private float _most;

    protected override void LateFrame() => _element.PreferredWidth = MathF.Min(_content.Size.X, _most);
}
