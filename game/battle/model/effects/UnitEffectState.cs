namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A status effect that a unit has. Each is itself: two with the same values are not one.</summary>
public sealed class UnitEffectState
{
    public UnitEffectConfig? Config { get; init; }

    /// <summary>Whom the effect points at; none for most.</summary>
    public NetObject? Target { get; init; }

    /// <summary>On the battle's clock. A refreshed effect gets a later one.</summary>
    public float EndTime { get; set; }

    /// <summary>Where its source stood when it was made.</summary>
    public Vector3 Position { get; init; }

    /// <summary>Where its source looked then, in degrees.</summary>
    public float RotationY { get; init; }

    /// <summary>When a fire hurts again, for the server alone. One that takes another's place keeps to it.</summary>
    public float NextDamage { get; set; }
}
