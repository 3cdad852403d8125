namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A status effect that a unit has. Compared by reference: two with the same values are different effects.</summary>
public sealed class UnitEffectState
{
    public UnitEffectConfig? Config { get; init; }

    /// <summary>The unit that the effect points at; most effects have none.</summary>
    public NetObject? Target { get; init; }

    /// <summary>On the battle's clock. A refreshed effect gets a later one.</summary>
    public float EndTime { get; set; }

    /// <summary>The position of its source when the effect was made.</summary>
    public Vector3 Position { get; init; }

    /// <summary>The yaw of its source at that time, in degrees.</summary>
    public float RotationY { get; init; }

    /// <summary>
    /// When a fire does damage next; only used by the server. An effect that replaces another one takes over this time.
    /// </summary>
    public float NextDamage { get; set; }
}
