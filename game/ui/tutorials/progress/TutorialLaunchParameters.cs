namespace Vortane.Core;

/// <summary>Whether lessons run on this device at all. Only developers switch them off.</summary>
public sealed class TutorialLaunchParameters(World world)
{
    public const string SkipAllTutorialPrefsKey = "SkipAllTutorial";
    public const string ShouldLaunchBattleTutorialPrefsKey = "ShouldLaunchBattleTutorial";
    public const string ShouldLaunchMetaTutorialPrefsKey = "ShouldLaunchMetaTutorial";

    public bool SkipAllTutorial
    {
        get => world.Saved.GetInt(SkipAllTutorialPrefsKey) != 0;
        set => world.Saved.Set(SkipAllTutorialPrefsKey, value ? 1 : 0);
    }

    public bool ShouldLaunchBattleTutorial
    {
        get => world.Saved.GetInt(ShouldLaunchBattleTutorialPrefsKey, 1) != 0;
        set => world.Saved.Set(ShouldLaunchBattleTutorialPrefsKey, value ? 1 : 0);
    }

    public bool ShouldLaunchMetaTutorial
    {
        get => world.Saved.GetInt(ShouldLaunchMetaTutorialPrefsKey, 1) != 0;
        set => world.Saved.Set(ShouldLaunchMetaTutorialPrefsKey, value ? 1 : 0);
    }
}
