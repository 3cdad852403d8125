namespace Vortane.Core;

/// <summary>Lets the case open.</summary>
public sealed class ShopCaseOpenTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return WaitForCase(token);
    }
}
