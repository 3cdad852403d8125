namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Links units and gives them effects for it.</summary>
public interface ILinkSpawner : IReadOnlyLinkSpawner, ISceneObject, IEntity
{
    /// <summary>Ends when the spawner does; callers need not await it.</summary>
    Task StartEffect(UnitNetwork host, IMasterLinkSpawner mainSpawner);

    void FinishEffect();
}
