namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>What casts abilities.</summary>
public interface IImpactSource : ISceneObject, INetworkIdentifiable;
