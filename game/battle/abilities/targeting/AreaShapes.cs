/*
 * Builds search shapes from the caster's orientation plus an extra turn around the vertical axis.
 */
namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>Areas that are rotated like their caster.</summary>
internal static class AreaShapes
{
    public static SectorYData Sector(Transform source, Vector3 position, float rotation, float radius, float angleWidth) =>
        new(position, source.Forward.RotateY(rotation).CutY(), radius, angleWidth);

    /// <summary>
    /// A caster turned by 30 degrees and a rotation of 15 give a rectangle at 45.
    /// </summary>
    public static RectYData Rect(Transform source, Vector3 position, float rotation, Vector2 size) =>
        new(size, position, Angles.FromEuler(source.EulerAngles + new Vector3(0, rotation, 0)));
}
