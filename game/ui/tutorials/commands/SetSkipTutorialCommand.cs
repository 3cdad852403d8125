/*
 * Console command that edits the shared tutorial launch parameters. Its fields are only a working
 * copy: they are filled on injection, written to the parameters by Execute, then read back.
 */
namespace Vortane.Core;

/// <summary>Switches the lessons off or on, on this device.</summary>
public sealed class SetSkipTutorialCommand : ConsoleCommand
{
    [ConsoleField] public bool skipAllTutorial;
    /// <summary>
    /// This initial value lasts only until injection, when UpdateVariables replaces it with the
    /// current parameter.
    /// </summary>
    [ConsoleField] public bool shouldLaunchBattleTutorial = true;
    [ConsoleField] public bool shouldLaunchMetaTutorial = true;

    private TutorialLaunchParameters _tutorialLaunchParameters = null!;

    public override string Path => "Meta/Tutorial/Set Skip Tutorial";

    [Inject]
    public void Constructor(TutorialLaunchParameters tutorialLaunchParameters)
    {
        _tutorialLaunchParameters = tutorialLaunchParameters;
        UpdateVariables();
    }

    public override void Execute()
    {
        _tutorialLaunchParameters.SkipAllTutorial = skipAllTutorial;
        _tutorialLaunchParameters.ShouldLaunchBattleTutorial = shouldLaunchBattleTutorial;
        _tutorialLaunchParameters.ShouldLaunchMetaTutorial = shouldLaunchMetaTutorial;
        // Reading back makes the console fields show what the parameters really hold, should a
        // setter not keep a value as given.
        UpdateVariables();
    }

    private void UpdateVariables()
    {
        skipAllTutorial = _tutorialLaunchParameters.SkipAllTutorial;
        shouldLaunchBattleTutorial = _tutorialLaunchParameters.ShouldLaunchBattleTutorial;
        shouldLaunchMetaTutorial = _tutorialLaunchParameters.ShouldLaunchMetaTutorial;
    }
}
