namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>
/// The model lies flat: its y scale is the radius and its x scale the angle. Set the radius first, for the angle
/// depends on it.
/// </summary>
public sealed class AffectZoneSectorSize : AffectZoneShape
{
    private const float ReferenceSize = 1;

    /// <summary>The factor by which the x scale of the same angle grows with each metre of radius.</summary>
    private const float AspectMult = 1.63f;

    /// <summary>The angle in degrees that the model has at radius 1 and scale 1.</summary>
    [Authored] private float _referenceAngle = 70;

    public float Radius
    {
        get => FromModel(Model.LocalScale.Y);
        set => Model.LocalScale = Model.LocalScale with { Y = ToModel(Math.Max(value, 0)) };
    }

    /// <summary>Degrees.</summary>
    public float AngleWidth
    {
        get => ActualReferenceAngle * Model.LocalScale.X;
        set => Model.LocalScale = Model.LocalScale with { X = value / ActualReferenceAngle };
    }

    private float ActualReferenceAngle => _referenceAngle / MathF.Pow(AspectMult, Radius - ReferenceSize);

    protected override void Normalise()
    {
        var angle = AngleWidth;
        Radius = Radius;
        AngleWidth = angle;
    }
}
