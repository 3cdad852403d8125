namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>Finds the targets that an effect reaches at one of its places.</summary>
public sealed class AffectedTargetsFinder(IImpactSource source, ObjectFinder<IImpactTarget> finder)
{
    public IReadOnlyList<IImpactTarget> Find(EffectData effectData, Vector3 targetPosition)
    {
        // A caster without a scene object has no transform to orient the area by, so the effect
        // reaches nobody.
        if (source.SceneObject?.Transform is not { } transform)
            return [];
        var targetData = effectData.TargetData;
        // Only Filtered searches the area, and it needs FilterData to be set. Self ignores the
        // place and yields nothing if the caster is not itself a target.
        return targetData.Type switch
        {
            EffectTargetData.TargetType.NoAim => [new StubImpactTarget(targetPosition, Quaternion.Identity, source.Identity, ImpactTargetType.None)],
            EffectTargetData.TargetType.Self => source is IImpactTarget self ? [self] : [],
            EffectTargetData.TargetType.Filtered =>
                [.. FindInArea(transform, effectData.AffectAreaData, targetPosition).Where(targetData.FilterData!.IsMatching)],
            _ => throw new ArgumentOutOfRangeException(nameof(EffectTargetData.TargetType), targetData.Type, null),
        };
    }

    private IReadOnlyList<IImpactTarget> FindInArea(Transform transform, EffectAffectAreaData area, Vector3 targetPosition)
    {
        // The area has the caster's rotation, wherever it is.
        var position = targetPosition + Vector3.Transform(area.Offset, transform.Rotation);
        // Point is searched like Radius, as a sphere with the area's own radius.
        return area.Type switch
        {
            EffectAffectAreaData.AreaType.Point or EffectAffectAreaData.AreaType.Radius => finder.FindInSphere(new(position, area.Radius)),
            EffectAffectAreaData.AreaType.Sector =>
                finder.FindInSectorY(AreaShapes.Sector(transform, position, area.Rotation, area.Radius, area.AngleWidth)),
            EffectAffectAreaData.AreaType.Rect => finder.FindInRectY(AreaShapes.Rect(transform, position, area.Rotation, area.Size)),
            _ => throw new ArgumentOutOfRangeException(nameof(EffectAffectAreaData.AreaType), area.Type, null),
        };
    }
}
