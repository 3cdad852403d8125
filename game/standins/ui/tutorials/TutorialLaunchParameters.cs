/*
 * Reads its switches from the saved values at every access, with 0 as false and any other number
 * as true. Without saved values, nothing is skipped and both tutorials are launched.
 */
namespace Vortane.Core;

public sealed class TutorialLaunchParameters
{
    public bool SkipAllTutorial => World.Current.Saved.GetInt("SkipAllTutorial", 0) != 0;
    public bool ShouldLaunchBattleTutorial => World.Current.Saved.GetInt("ShouldLaunchBattleTutorial", 1) != 0;
    public bool ShouldLaunchMetaTutorial => World.Current.Saved.GetInt("ShouldLaunchMetaTutorial", 1) != 0;
}
