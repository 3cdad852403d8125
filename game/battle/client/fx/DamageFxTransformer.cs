namespace Vortane.Core.Battle.Client.FX;

/// <summary>Places the effect of a hit anywhere on the surface of the body, facing outwards.</summary>
public sealed class DamageFxTransformer(IRandom random) : IDamageFxTransformer
{
    public void Transform(Transform fx, Transform parent, float targetRadius)
    {
        var rotation = Angles.FromEuler(new Vector3(0, random.Range(0, 360), 0));
        fx.SetParent(parent, keepWorld: true);
        fx.LocalPosition = Vector3.Transform(new Vector3(0, 0, targetRadius), rotation);
        fx.LocalRotation = rotation;
    }
}
