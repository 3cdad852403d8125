/*
 * Holds one score's authored conditions and keeps their start arena equal to the score's own,
 * whether the arena changes or a condition is added.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MissionScoreConfig : IMissionScoreConfig, IEditorMissionScoreConfig
{
    [Authored] private string _startArenaId = "";
    [Authored] private List<MissionCondition> _conditions = [];

    public IReadOnlyList<IMissionScoreCondition> Conditions => _conditions;

    /// <summary>All conditions begin where the score does.</summary>
    string IEditorMissionScoreConfig.StartArenaId
    {
        get => _startArenaId;
        set
        {
            _startArenaId = value;
            foreach (IEditorMissionCondition condition in _conditions)
                condition.StartArenaId = value;
        }
    }

    /// <summary>
    /// The new condition takes the current arena here, because the setter reaches just the
    /// conditions already in the list.
    /// </summary>
    public void AddCondition() => _conditions.Add(new() { StartArenaId = _startArenaId });
}
