namespace Vortane.Core.Battle.Client;

/// <summary>Keeps a list of what is near enough to aim at.</summary>
public sealed class ClosestAimTargetsFinder : SceneComponent
{
    public void Init(UnitNetwork unit, List<IAimTarget> closestTargets, IReadOnlyObjectCollection<Collider, IAimTarget> targets)
    {
    }
}
