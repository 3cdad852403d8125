namespace Vortane.Core;

/// <summary>Stores which stages are begun and completed; lessons report them here.</summary>
public sealed class TutorialService(TutorialModel model)
{
    /// <summary>Raised again when a stage is repeated or has several steps.</summary>
    public event Action<string>? StageStarted;

    public event Action<string>? StageCompleted;

    public IEnumerable<string> GetCompletedStages() => model.GetCompletedStages();

    public bool IsStageCompleted(string id) => model.IsStageCompleted(id);

    public void SetStageStarted(string id) => StageStarted?.Invoke(id);

    /// <param name="saveToModel">If false, the event is raised, but the stage will run again.</param>
    public void SetStageCompleted(string id, bool saveToModel)
    {
        if (saveToModel)
            model.SetStageCompleted(id);
        StageCompleted?.Invoke(id);
    }

    public void ResetStageCompleted(string id) => model.ResetStageCompleted(id);
}
