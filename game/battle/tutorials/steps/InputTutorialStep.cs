namespace Vortane.Core;

/// <summary>Ends when the player has used a certain control.</summary>
public abstract class InputTutorialStep : BattleTutorialStep
{
    private bool _performed;

    protected void Perform() => _performed = true;

    /// <param name="readingTime">
    /// The shortest time in seconds for which the text is shown: players use the controls all the time, and it would
    /// disappear before it is read.
    /// </param>
    protected async Task WaitUntilPerformed(CancellationToken token, float readingTime = 0)
    {
        if (readingTime > 0)
            await Wait.Seconds(readingTime, token);
        await WaitUntilMainThread(() => _performed, token);
    }
}
