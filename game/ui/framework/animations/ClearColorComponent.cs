/*
 * Remembers the colour at each enabling and puts it back at disabling, which overwrites a colour
 * set by others in between.
 */
namespace Vortane.Core.Components.UI;

/// <summary>Makes a graphic invisible while it is enabled.</summary>
public sealed class ClearColorComponent : Component
{
    [Authored, Fill(From.Own)] private Graphic _graphic = null!;

    private Color _originalColor;

    protected override void OnEnabled()
    {
        _originalColor = _graphic.Color;
        _graphic.Color = new Color(0, 0, 0, 0);
    }

    protected override void OnDisabled() => _graphic.Color = _originalColor;
}
