namespace Vortane.Core.Battle.Client.FX;

/// <summary>Chooses the position of a hit on a shield.</summary>
public interface IShieldImpactFxTransformer
{
    void Transform(Transform fx, Transform parent);
}
