namespace Vortane.Core;

/// <summary>The free case itself.</summary>
public sealed class ShopCaseButtonTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCase(token);
    }
}
