/*
 * Stores a circle's radius in its model's scale: 2 becomes 2.4, and a negative radius 0.
 */
namespace Vortane.Core.Battle.Shared.Affecting;

public sealed class AffectZoneCircleSize : AffectZoneShape
{
    public float Radius
    {
        get => FromModel(Model.LocalScale.X);
        set => Model.LocalScale = new(ToModel(Math.Max(value, 0)));
    }

    protected override void Normalise() => Radius = Radius;
}
