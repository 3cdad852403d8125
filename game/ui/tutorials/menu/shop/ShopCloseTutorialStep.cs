namespace Vortane.Core;

/// <summary>Leads out of the shop.</summary>
public sealed class ShopCloseTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadBack(token);
    }
}
