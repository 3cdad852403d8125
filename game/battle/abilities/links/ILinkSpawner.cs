namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Ties units together and gives them effects for it.</summary>
public interface ILinkSpawner : IReadOnlyLinkSpawner, ISceneObject, IEntity
{
    /// <summary>Ends when the spawner does; nobody need wait for it.</summary>
    Task StartEffect(UnitNetwork host, IMasterLinkSpawner mainSpawner);

    void FinishEffect();
}
