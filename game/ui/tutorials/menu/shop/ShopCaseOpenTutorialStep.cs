namespace Vortane.Core;

/// <summary>Makes the player open the case.</summary>
public sealed class ShopCaseOpenTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return WaitForCase(token);
    }
}
