namespace Vortane.Core.Battle;

/// <summary>For whoever edits a condition.</summary>
public interface IEditorMissionCondition
{
    string StartArenaId { get; set; }
}

/// <summary>For whoever edits a score.</summary>
public interface IEditorMissionScoreConfig
{
    string StartArenaId { get; set; }
}
