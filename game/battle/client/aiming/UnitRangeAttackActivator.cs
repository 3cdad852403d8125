namespace Vortane.Core.Battle.Client;

/// <summary>Aims and shoots for the player.</summary>
public sealed class UnitRangeAttackActivator : SceneComponent
{
    /// <param name="selectionVfx">Marks whom it aims at.</param>
    public void Init(UnitNetwork unit, AimTargetFinder aimTargetFinder, IReadOnlyList<IAimTarget> closestTargets, UnitViewVFX? selectionVfx)
    {
    }
}
