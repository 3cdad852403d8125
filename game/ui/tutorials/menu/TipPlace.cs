namespace Vortane.Core;

/// <summary>The point of a control that an arrow touches, 0 to 1 from its lower left. The arrow comes from outside.</summary>
public static class TipPlace
{
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 UpperLeft = new(0, 1);
    public static readonly Vector2 Above = new(0.5f, 1);
    public static readonly Vector2 UpperRight = new(1, 1);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 LowerRight = new(1, 0);
    public static readonly Vector2 Below = new(0.5f, 0);
}
