namespace Vortane.Core.Battle.Impact;

/// <summary>A cloud round a robot that does more damage the longer a unit stays in it.</summary>
public sealed class CloudConfig : Asset
{
    [field: Authored] public float Radius { get; init; }

    /// <summary>The damage per second, depending on how many seconds a unit has been inside.</summary>
    [field: Authored] public Curve DamageByTime { get; init; } = null!;
}
