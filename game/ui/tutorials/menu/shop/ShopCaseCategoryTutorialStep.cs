namespace Vortane.Core;

/// <summary>Leads to the cases in the shop.</summary>
public sealed class ShopCaseCategoryTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCases(token);
    }
}
