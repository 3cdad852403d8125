namespace Vortane.Core;

/// <summary>The stages of the lessons that the player has completed.</summary>
public sealed class TutorialModel : IChangeable
{
    private HashSet<string> _completedStages = [];

    public bool IsDirty { get; set; }

    public void Init(TutorialEntity? entity)
    {
        if (entity is not null)
            _completedStages = [.. entity.CompletedStages ?? []];
    }

    public IEnumerable<string> GetCompletedStages() => _completedStages;

    public bool IsStageCompleted(string id) => _completedStages.Contains(id);

    public void SetStageCompleted(string id) => IsDirty |= _completedStages.Add(id);

    public void ResetStageCompleted(string id) => IsDirty |= _completedStages.Remove(id);
}
