namespace Vortane.Core.Battle.Impact;

/// <summary>When a unit that nobody steers casts an ability.</summary>
public sealed class ImpactAIConditions
{
    /// <summary>Without it never.</summary>
    [field: Authored] public bool AiEnabled { get; init; }

    /// <summary>Only while it has somebody to attack.</summary>
    [field: Authored] public bool OnlyAttackState { get; init; }

    /// <summary>Metres in which the enemies are weighed; 0 asks for none.</summary>
    [field: Authored] public float EnemyRadius { get; init; } = 8;

    /// <summary>An enemy weighs 1, a boss 1000.</summary>
    [field: Authored] public float EnemyWeightMinLimit { get; init; } = 1;

    /// <summary>Above 0 a friend must need help; it limits no distance.</summary>
    [field: Authored] public float AllyRadius { get; init; }

    /// <summary>The share of health at which a friend needs it.</summary>
    [field: Authored] public float AllyHealthMinLimit { get; init; } = 0.5f;
}
