namespace Vortane.Core.Battle;

/// <summary>
/// A side of a unit with its own factor for damage. Angles are degrees from its forward direction, positive to the
/// right.
/// </summary>
public sealed class DamageZone
{
    /// <summary>Shown beside the number of a hit here.</summary>
    [field: Authored] public Sprite? Sprite { get; init; }

    [field: Authored] public Color Color { get; init; }

    /// <summary>Exactly 0 makes it a shield.</summary>
    [field: Authored] public float Multiplier { get; init; }

    [field: Authored] public float OffsetAngle { get; init; }

    /// <summary>Half of its width, in degrees.</summary>
    [field: Authored] public float HalfSizeAngle { get; init; }

    /// <summary>Hits here are shown as hits in the back.</summary>
    [field: Authored] public bool IsBack { get; init; }

    public bool IsShield => Multiplier == 0;
}
