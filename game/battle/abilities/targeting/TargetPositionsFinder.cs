/*
 * Decides where an effect takes place before its targets are determined. Self and NoAim derive a
 * single position from the caster's transform alone. Filtered places a detection shape relative to
 * the caster, lets the finder collect candidates in it, and reduces them to positions by filter,
 * order, limit and, if configured, a check for a free line.
 */
namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>Finds the places at which an effect happens, relative to its caster.</summary>
public sealed class TargetPositionsFinder(IImpactSource source, ObjectFinder<IImpactTarget> finder)
{
    public IReadOnlyList<Vector3> Find(EffectData effectData)
    {
        if (source.SceneObject?.Transform is not { } transform)
            return [];
        var targetData = effectData.TargetData;
        // NoAim already includes the area's offset here, and AffectedTargetsFinder uses a NoAim
        // position unchanged. For Filtered it adds that offset itself.
        return targetData.Type switch
        {
            EffectTargetData.TargetType.Self => [transform.Position],
            EffectTargetData.TargetType.NoAim => [CalcFindingPosition(transform, effectData.AffectAreaData.Offset)],
            EffectTargetData.TargetType.Filtered => FindFiltered(transform, targetData),
            _ => throw new ArgumentOutOfRangeException(nameof(EffectTargetData.TargetType), targetData.Type, null),
        };
    }

    /// <summary>
    /// The offset turns with the caster: (0, 0, 2) becomes (2, 0, 0) after a quarter turn around y.
    /// </summary>
    private static Vector3 CalcFindingPosition(Transform source, Vector3 offset) => source.Position + Vector3.Transform(offset, source.Rotation);

    private IReadOnlyList<Vector3> FindFiltered(Transform transform, EffectTargetData targetData)
    {
        // Filtered effects must have DetectionData, and FilterData too for the types that search.
        var detection = targetData.DetectionData!;
        var position = CalcFindingPosition(transform, detection.Offset);
        // AutoAimInPoint returns its position without a search, so filter, limit and line check do
        // not apply to it.
        return detection.Type switch
        {
            EffectTargetDetectionData.DetectionType.AutoAimInPoint => [position],
            EffectTargetDetectionData.DetectionType.AutoAimInRadius =>
                FindPositions(transform, targetData, finder.FindInSphere(new(position, detection.Radius))),
            EffectTargetDetectionData.DetectionType.AutoAimInSector =>
                FindPositions(transform, targetData, finder.FindInSectorY(AreaShapes.Sector(transform, position, detection.Rotation, detection.Radius, detection.AngleWidth))),
            EffectTargetDetectionData.DetectionType.AutoAimInRect =>
                FindPositions(transform, targetData, finder.FindInRectY(AreaShapes.Rect(transform, position, detection.Rotation, detection.Size))),
            _ => throw new ArgumentOutOfRangeException(nameof(EffectTargetDetectionData.DetectionType), detection.Type, null),
        };
    }

    /// <summary>
    /// The preferred kinds first, and the nearest first in each. Hidden targets are removed after the limit was
    /// applied, and not replaced.
    /// </summary>
    private static IReadOnlyList<Vector3> FindPositions(Transform transform, EffectTargetData targetData, IReadOnlyList<IImpactTarget> candidates)
    {
        // Distances and lines are measured from the caster itself, not from the shifted centre of
        // the detection shape.
        var source = transform.Position;
        var (filter, detection) = (targetData.FilterData!, targetData.DetectionData!);
        var positions = candidates
            .Where(filter.IsMatching)
            .OrderBy(filter.CalcOrderIndex)
            .ThenBy(target => Vector3.DistanceSquared(source, target.Position))
            .Select(target => target.Position)
            .Take(detection.MaxTargets);
        // With MaxTargets 3 and five matching candidates, one hidden among the first three leaves
        // two positions.
        return detection.RaycastData is { } raycast
            ? [.. positions.Where(position => PhysicRaycastHelper.IsTargetReachable(source, position, raycast))]
            : [.. positions];
    }
}
