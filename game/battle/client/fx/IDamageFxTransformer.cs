namespace Vortane.Core.Battle.Client.FX;

/// <summary>Chooses the position of a hit on a body.</summary>
public interface IDamageFxTransformer
{
    void Transform(Transform fx, Transform parent, float targetRadius);
}
