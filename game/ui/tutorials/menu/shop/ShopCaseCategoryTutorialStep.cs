namespace Vortane.Core;

/// <summary>To the cases, in the shop.</summary>
public sealed class ShopCaseCategoryTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCases(token);
    }
}
