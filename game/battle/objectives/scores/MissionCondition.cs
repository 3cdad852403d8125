namespace Vortane.Core.Battle;

/// <summary>What has to be reached for a score; its type says which of the values count.</summary>
public sealed class MissionCondition : IEditorMissionCondition, IMissionCompletedCondition, ILeadTimeCondition, IPlayerDeathsNumberLessThanCondition
{
    [Authored] private float _leadTimeSeconds;

    [field: Authored] public string StartArenaId { get; set; } = "";

    [field: Authored] public ConditionType Type { get; init; }

    public TimeSpan LeadTime => _leadTimeSeconds.ToTimeSpan();

    [field: Authored] public int DeathsNumber { get; init; }
}
