namespace Vortane.Core.Battle.Client.FX;

/// <summary>The start position of everything that floats up.</summary>
internal static class FloatingPlacement
{
    /// <summary>In the centre of its container, upright and at its original size.</summary>
    public static void PlaceIn(this Transform item, Transform container)
    {
        item.SetParent(container, keepWorld: false);
        item.LocalPosition = Vector3.Zero;
        item.LocalRotation = Quaternion.Identity;
        item.LocalScale = Vector3.One;
    }
}
