namespace Vortane.Core.Battle;

/// <summary>A condition of a score; its type decides which of the values are used.</summary>
public sealed class MissionCondition : IEditorMissionCondition, IMissionCompletedCondition, ILeadTimeCondition, IPlayerDeathsNumberLessThanCondition
{
    [Authored] private float _leadTimeSeconds;

    [field: Authored] public string StartArenaId { get; set; } = "";

    [field: Authored] public ConditionType Type { get; init; }

    public TimeSpan LeadTime => _leadTimeSeconds.ToTimeSpan();

    [field: Authored] public int DeathsNumber { get; init; }
}
