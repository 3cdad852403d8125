namespace Vortane.Core.Battle.Client.FX;

/// <summary>How everything that flies up begins.</summary>
internal static class FloatingPlacement
{
    /// <summary>In the middle of its container, upright and at its own size.</summary>
    public static void PlaceIn(this Transform item, Transform container)
    {
        item.SetParent(container, keepWorld: false);
        item.LocalPosition = Vector3.Zero;
        item.LocalRotation = Quaternion.Identity;
        item.LocalScale = Vector3.One;
    }
}
