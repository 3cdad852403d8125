/*
 * Marks the stage as started first, even if the case is already taken.
 */
namespace Vortane.Core;

/// <summary>Leads to the free case.</summary>
public sealed class ShopCaseButtonTutorialStep : FreeCaseTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToCase(token);
    }
}
