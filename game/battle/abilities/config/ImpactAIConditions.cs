namespace Vortane.Core.Battle.Impact;

/// <summary>When the AI casts an ability.</summary>
public sealed class ImpactAIConditions
{
    /// <summary>If it is off, the AI never casts it.</summary>
    [field: Authored] public bool AiEnabled { get; init; }

    /// <summary>Only while the unit has a target to attack.</summary>
    [field: Authored] public bool OnlyAttackState { get; init; }

    /// <summary>Metres in which the enemies are counted by weight; with 0 no enemies are needed.</summary>
    [field: Authored] public float EnemyRadius { get; init; } = 8;

    /// <summary>An enemy weighs 1, a boss 1000.</summary>
    [field: Authored] public float EnemyWeightMinLimit { get; init; } = 1;

    /// <summary>Above 0, a friend must need help; the value itself limits no distance.</summary>
    [field: Authored] public float AllyRadius { get; init; }

    /// <summary>A friend needs help at this share of health and below.</summary>
    [field: Authored] public float AllyHealthMinLimit { get; init; } = 0.5f;
}
