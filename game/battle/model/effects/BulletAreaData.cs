namespace Vortane.Core.Battle;

/// <summary>The box of an effect that changes bullets flying through it.</summary>
public sealed class BulletAreaData
{
    [field: Authored] public Vector3 Size { get; init; }

    /// <summary>How far its centre is ahead of where the effect was given.</summary>
    [field: Authored] public float ForwardOffset { get; init; }
}
