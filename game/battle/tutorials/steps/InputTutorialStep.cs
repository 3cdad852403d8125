namespace Vortane.Core;

/// <summary>Ends when the player has used one of his controls.</summary>
public abstract class InputTutorialStep : BattleTutorialStep
{
    private bool _performed;

    protected void Perform() => _performed = true;

    /// <param name="readingTime">Seconds for which the words stand at least: the hero is steered all the time, and they would be gone before they are read.</param>
    protected async Task WaitUntilPerformed(CancellationToken token, float readingTime = 0)
    {
        if (readingTime > 0)
            await Wait.Seconds(readingTime, token);
        await WaitUntilMainThread(() => _performed, token);
    }
}
