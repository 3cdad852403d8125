namespace Vortane.Core.Battle.Impact;

/// <summary>When the AI casts an ability: if there are enough enemies nearby, or if a friend needs help.</summary>
public sealed class ImpactAIConditions
{
    /// <summary>If it is off, the AI never casts it.</summary>
    [field: Authored] public bool AiEnabled { get; init; }

    /// <summary>Whether it is only cast while the unit has a target to attack.</summary>
    [field: Authored] public bool OnlyAttackState { get; init; }

    /// <summary>
    /// The radius in metres in which the weights of enemies are added up. With 0, it is never cast because of enemies.
    /// </summary>
    [field: Authored] public float EnemyRadius { get; init; } = 8;

    /// <summary>The lowest sum of these weights at which it is cast: an enemy weighs 1, a boss 1000.</summary>
    [field: Authored] public float EnemyWeightMinLimit { get; init; } = 1;

    /// <summary>If it is above 0, the ability is also cast when a friend needs help, at any distance.</summary>
    [field: Authored] public float AllyRadius { get; init; }

    /// <summary>A friend needs help at this share of health and below.</summary>
    [field: Authored] public float AllyHealthMinLimit { get; init; } = 0.5f;
}
