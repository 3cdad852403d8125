namespace Vortane.Core.Battle.Client.FX;

/// <summary>Hands out numbers, so that hits of the same moment share one.</summary>
public interface IUiFxDamageSpawner<out T>
{
    T Spawn(Transform parentTransform);
}
