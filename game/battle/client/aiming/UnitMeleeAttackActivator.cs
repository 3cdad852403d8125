namespace Vortane.Core.Battle.Client;

/// <summary>Strikes for the player when an enemy is near enough.</summary>
public sealed class UnitMeleeAttackActivator : SceneComponent
{
    public void Init(UnitNetwork unit, IReadOnlyObjectCollection<Collider, IAimTarget> targets)
    {
    }
}
