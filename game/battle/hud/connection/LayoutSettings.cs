namespace Vortane.Core.UI.Hud;

/// <summary>The position of a label for developers, in pixels.</summary>
public sealed class LayoutSettings
{
    [Authored] private int _width = 90;
    [Authored] private int _height = 20;
    [Authored] private Anchor _bindAnchor;

    /// <summary>From the edges of its corner.</summary>
    [Authored] private int _paddingX;

    [Authored] private int _paddingY;

    /// <summary>In the coordinates of labels: from the top left, y down.</summary>
    public Rect GetArea(Vector2 screen)
    {
        var x = _bindAnchor is Anchor.TopRight or Anchor.BottomRight ? screen.X - _width - _paddingX : _paddingX;
        var y = _bindAnchor is Anchor.BottomRight or Anchor.BottomLeft ? screen.Y - _height - _paddingY : _paddingY;
        return new Rect(x, y, _width, _height);
    }

    /// <summary>A corner of the screen.</summary>
    public enum Anchor : byte
    {
        TopLeft = 0,
        TopRight = 1,
        BottomRight = 2,
        BottomLeft = 3,
    }
}
