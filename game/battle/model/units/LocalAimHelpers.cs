/*
 * Equips a unit with components chosen by the weapons it has when Add runs; Remove takes them off
 * again. The finder and the range activator receive the same list instance, so what one writes
 * there the other sees.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Aims, shoots and strikes automatically for the local player.</summary>
internal sealed class LocalAimHelpers(UnitNetwork unit)
{
    private readonly List<IAimTarget> _closestAimTargets = [];

    public void Add(SharedDependencies shared, UnitViewVFX? selectionVfx)
    {
        if (unit.MeleeWeapon is not null)
            unit.SceneObject.Add<UnitMeleeAttackActivator>().Init(unit, shared.AimTargetColliderCollection);
        if (unit.RangeWeapon is null)
            return;
        unit.SceneObject.Add<ClosestAimTargetsFinder>().Init(unit, _closestAimTargets, shared.AimTargetColliderCollection);
        unit.SceneObject.Add<UnitRangeAttackActivator>().Init(unit, shared.AimTargetFinder, _closestAimTargets, selectionVfx);
    }

    public void Remove()
    {
        // The weapons are not consulted here, since they may differ from those at Add.
        unit.Get<UnitMeleeAttackActivator>().Destroy();
        unit.Get<ClosestAimTargetsFinder>().Destroy();
        unit.Get<UnitRangeAttackActivator>().Destroy();
    }
}
