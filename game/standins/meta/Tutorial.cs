/*
 * Decides which tutorials run: the runner carries its authored stage id, the service reports every
 * stage as not completed, and the launch parameters come from saved integers.
 */
namespace Vortane.Core;

public class TutorialRunner : SceneComponent
{
    [Authored] private string _stageId = "";

    public string StageId => _stageId;
}

public sealed class TutorialService
{
    public bool IsStageCompleted(string id) => false;
}

public sealed class TutorialLaunchParameters
{
    /// <summary>
    /// Each read goes to the saved values, where anything but 0 means yes. With nothing saved,
    /// tutorials are not skipped and both are launched.
    /// </summary>
    public bool SkipAllTutorial => World.Current.Saved.GetInt("SkipAllTutorial", 0) != 0;
    public bool ShouldLaunchBattleTutorial => World.Current.Saved.GetInt("ShouldLaunchBattleTutorial", 1) != 0;
    public bool ShouldLaunchMetaTutorial => World.Current.Saved.GetInt("ShouldLaunchMetaTutorial", 1) != 0;
}

/// <summary>No menu tutorial is bound yet.</summary>
public abstract class MetaTutorialMediator
{
    public abstract void Run();
    public abstract void Stop();
}
