namespace Vortane.Core;

/// <summary>
/// Runs its children's steps, one after the other or at the same time. With an identifier it is a stage, which is
/// repeated until it was completed once.
/// </summary>
public class CompositeTutorialStep : TutorialStep, IStageIdentifier
{
    [Authored] private bool _saveToModel = true;
    [Authored] private bool _parallel;

    /// <summary>For steps that run at the same time.</summary>
    [Authored] private CompleteCondition _completeCondition;

    [Authored] private string _stageId = "";

    private TutorialStep[] _subSteps = [];

    public enum CompleteCondition
    {
        Any = 0,
        All = 1,
    }

    public string StageId => _stageId;

    /// <summary>Steps that are switched off in the template are never run.</summary>
    protected override void WhenCreated() =>
        _subSteps = [.. SceneObject.Children.Where(child => child.Active).Select(child => child.Get<TutorialStep>()).OfType<TutorialStep>()];

    protected override async Task Execute(CancellationToken token)
    {
        var isStage = !string.IsNullOrWhiteSpace(_stageId);
        if (isStage && TutorialService.IsStageCompleted(_stageId))
            return;
        if (_parallel)
        {
            foreach (var step in _subSteps)
                step.Run();
            await Wait.Until(AreEnoughComplete, token);
        }
        else
        {
            foreach (var step in _subSteps)
            {
                step.Run();
                await Wait.Until(() => IsComplete(step), token);
            }
        }

        if (isStage)
            TutorialService.SetStageCompleted(_stageId, _saveToModel);
    }

    private static bool IsComplete(TutorialStep step) => step.State == TutorialStepState.Complete;

    private bool AreEnoughComplete() =>
        _subSteps.Length == 0 || (_completeCondition == CompleteCondition.All ? Array.TrueForAll(_subSteps, IsComplete) : Array.Exists(_subSteps, IsComplete));
}
