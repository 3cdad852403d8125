namespace Vortane.Core;

/// <summary>One step of bringing up what belongs to the player; these have nothing to load yet.</summary>
public abstract class MetaInitializer
{
    public Task InitializeAsync() => Task.CompletedTask;
}

public sealed class GachaInitializer : MetaInitializer;
public sealed class ShopInitializer : MetaInitializer;
public sealed class TutorialInitializer : MetaInitializer;
