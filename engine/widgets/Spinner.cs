namespace Engine;

/// <summary>Rotates its object, even while the game is paused, to show that something is going on.</summary>
public sealed class Spinner : SceneComponent
{
    private const float TurnsPerSecond = 0.9f;

    /// <summary>Adds a rotating open ring.</summary>
    internal static Image AddTo(UiRect parent, float size, float fromRight)
    {
        var ring = parent.AddPanel("spinner", "Spinner");
        ring.FillFrom = FillFrom.Around;
        ring.Fill = 0.7f;
        ring.TakesPointer = false;
        ring.Rect.AnchorMin = ring.Rect.AnchorMax = new Vector2(1, 0.5f);
        ring.Rect.SizeDelta = new Vector2(size);
        ring.Rect.AnchoredPosition = new Vector2(-fromRight - size / 2, 0);
        ring.SceneObject.Add<Spinner>();
        return ring;
    }

    protected override void LateFrame() =>
        Transform.LocalRotation = Angles.FromEuler(new Vector3(0, 0, (float)(-360 * World.Clock.RealNow * TurnsPerSecond % 360)));
}
