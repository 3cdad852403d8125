namespace Vortane.Core.Battle.Client.FX;

/// <summary>Places the effect of a hit anywhere on a shield of a robot's size.</summary>
public sealed class ShieldImpactFxTransformer(AreaRandom random) : IShieldImpactFxTransformer
{
    private static readonly Vector2 PositionRange = new(0.8f, 1);

    public void Transform(Transform fx, Transform parent)
    {
        fx.SetParent(parent, keepWorld: false);
        fx.LocalPosition = random.RectZ(Vector3.Zero, PositionRange);
    }
}
