namespace Vortane.Core.Battle.Client.FX;

/// <summary>Provides the numbers for hits. Hits at the same moment share one.</summary>
public interface IUiFxDamageSpawner<out T>
{
    T Spawn(Transform parentTransform);
}
