namespace Vortane.Core.Battle.Client.FX;

/// <summary>Finds a place for a hit on a shield.</summary>
public interface IShieldImpactFxTransformer
{
    void Transform(Transform fx, Transform parent);
}
