/*
 * Turns the marking's model about its local Y axis and leaves the X and Z angles as they are.
 */
namespace Vortane.Core.Battle.Shared.Affecting;

public sealed class AffectZoneRotation : AffectZoneShape
{
    /// <summary>Degrees.</summary>
    public float Rotation
    {
        get => Model.LocalEulerAngles.Y;
        set => Model.LocalEulerAngles = Model.LocalEulerAngles with { Y = value };
    }

    protected override void Normalise() => Rotation = Rotation;
}
