namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>How well a unit sees and how brave it is when the AI steers it.</summary>
public sealed class UnitAIConfig : Asset
{
    /// <summary>In metres. With 0 it sees only what the scene's global vision shows it.</summary>
    [field: Authored] public float VisionRadius { get; init; }

    /// <summary>Seconds for which it remembers a unit that it has seen.</summary>
    [field: Authored] public float VisibilityDuration { get; init; } = 10;

    /// <summary>How near members of its group have to be to hear what it sees.</summary>
    [field: Authored] public float CommunicationRadius { get; init; }

    /// <summary>Between these distances to its target a melee unit dodges forward.</summary>
    [field: Authored] public Vector2 DodgeForwardRange { get; init; }

    /// <summary>The share of health at which it wants to retreat.</summary>
    [field: Authored] public float RetreatHealthLimit { get; init; }

    /// <summary>A retreat ends this many seconds after the last damage.</summary>
    [field: Authored] public float RetreatDuration { get; init; } = 3;

    /// <summary>A retreat can begin only within this many seconds after damage.</summary>
    [field: Authored] public float RetreatPossibleSinceLastDamageDuration { get; init; } = 5;

    /// <summary>Whether it dodges a target that casts an ability.</summary>
    [field: Authored] public bool CanDodgeImpact { get; init; }
}
