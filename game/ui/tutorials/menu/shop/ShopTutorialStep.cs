namespace Vortane.Core;

/// <summary>The free case, from the main menu and back.</summary>
public sealed class ShopTutorialStep : FreeCaseTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override async Task Execute(CancellationToken token)
    {
        await LeadToShop(_tipTerm, token);
        await LeadToCases(token);
        await LeadToCase(token);
        await WaitForCase(token);
        await LeadBack(token);
    }
}
