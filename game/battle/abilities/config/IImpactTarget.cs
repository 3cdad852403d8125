namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Anything that an ability can affect.</summary>
public interface IImpactTarget : IPositioned, IRotated, INetworkIdentifiable
{
    ImpactTargetType ImpactTargetType { get; }
}
