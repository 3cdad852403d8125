namespace Vortane.Core;

/// <summary>Leads to the shop when a case is free.</summary>
public sealed class ShopButtonTutorialStep : FreeCaseTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override Task Execute(CancellationToken token) => LeadToShop(_tipTerm, token);
}
