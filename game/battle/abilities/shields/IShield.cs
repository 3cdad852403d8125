namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>A barrier that stops the bullets of one side.</summary>
public interface IShield : ISceneObject, IEntity, INetworkIdentifiable
{
    TimeSpan LifeTime { get; }
}
