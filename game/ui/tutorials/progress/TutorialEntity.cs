namespace Vortane.Core;

public sealed class TutorialEntity
{
    /// <summary>In no particular order.</summary>
    public string[]? CompletedStages;
}
