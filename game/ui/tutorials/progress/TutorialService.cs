namespace Vortane.Core;

/// <summary>Where everybody learns, and lessons tell, which stages are begun and done.</summary>
public sealed class TutorialService(TutorialModel model)
{
    /// <summary>Also once more, when a stage is begun again or has several steps.</summary>
    public event Action<string>? StageStarted;

    public event Action<string>? StageCompleted;

    public IEnumerable<string> GetCompletedStages() => model.GetCompletedStages();

    public bool IsStageCompleted(string id) => model.IsStageCompleted(id);

    public void SetStageStarted(string id) => StageStarted?.Invoke(id);

    /// <param name="saveToModel">False: it is told, but will be given again.</param>
    public void SetStageCompleted(string id, bool saveToModel)
    {
        if (saveToModel)
            model.SetStageCompleted(id);
        StageCompleted?.Invoke(id);
    }

    public void ResetStageCompleted(string id) => model.ResetStageCompleted(id);
}
