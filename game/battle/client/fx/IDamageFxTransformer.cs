namespace Vortane.Core.Battle.Client.FX;

/// <summary>Finds a place for a hit on a body.</summary>
public interface IDamageFxTransformer
{
    void Transform(Transform fx, Transform parent, float targetRadius);
}
