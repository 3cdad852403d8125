namespace Vortane.Core.Battle;

/// <summary>A side of a unit on which hits count differently. Angles are degrees from its forward direction, positive to the right.</summary>
public sealed class DamageZone
{
    /// <summary>Beside the number of a hit here.</summary>
    [field: Authored] public Sprite? Sprite { get; init; }

    [field: Authored] public Color Color { get; init; }

    /// <summary>Exactly 0 makes a shield.</summary>
    [field: Authored] public float Multiplier { get; init; }

    [field: Authored] public float OffsetAngle { get; init; }

    /// <summary>Half of its width.</summary>
    [field: Authored] public float HalfSizeAngle { get; init; }

    /// <summary>Hits here are shown as hits in the back.</summary>
    [field: Authored] public bool IsBack { get; init; }

    public bool IsShield => Multiplier == 0;
}
