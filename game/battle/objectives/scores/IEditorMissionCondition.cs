namespace Vortane.Core.Battle;

/// <summary>Only for an editor of conditions.</summary>
public interface IEditorMissionCondition
{
    string StartArenaId { get; set; }
}

/// <summary>Only for an editor of scores.</summary>
public interface IEditorMissionScoreConfig
{
    string StartArenaId { get; set; }
}
