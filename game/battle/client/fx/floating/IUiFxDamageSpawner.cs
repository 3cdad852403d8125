namespace Vortane.Core.Battle.Client.FX;

/// <summary>Hands out numbers; hits at the same moment share one.</summary>
public interface IUiFxDamageSpawner<out T>
{
    T Spawn(Transform parentTransform);
}
