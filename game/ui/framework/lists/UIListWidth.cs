namespace Vortane.Core.UI;

/// <summary>Makes a horizontal list as wide as its content, up to a limit. Longer lists scroll.</summary>
public sealed class UIListWidth : SceneComponent
{
    [Authored, Fill(From.Own)] private LayoutElement _element = null!;
    [Authored] private UiRect _content = null!;
    [Authored] private float _most;

    protected override void LateFrame() => _element.PreferredWidth = MathF.Min(_content.Size.X, _most);
}
