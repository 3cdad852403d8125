namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Anything that casts abilities.</summary>
public interface IImpactSource : ISceneObject, INetworkIdentifiable;
