namespace Vortane.Core;

/// <summary>
/// The common part of the lessons about the free case. The shop can't be scrolled from the tip for the case until the
/// shop is left.
/// </summary>
public abstract class FreeCaseTutorialStep : MetaTutorialStep
{
    private CaseOffersService _caseOffersService = null!;

    private UICasesPage? CasesPage => ShopScreen?.GetGroup(ShopPageId.Cases).Page as UICasesPage;

    private bool IsCaseOpen => CasesPage is { CaseOpenModal.SceneObject.ActiveInScene: true };

    /// <summary>Whether the player has already opened it without the lesson. There is no other free one today.</summary>
    private bool IsCaseTaken => FindFreeCase() is not { FreeDraw.IsActive: true };

    [Inject]
    public void ComponentConstructor(CaseOffersService caseOffersService) => _caseOffersService = caseOffersService;

    protected async Task LeadToShop(Term tipTerm, CancellationToken token)
    {
        var offer = FindFreeCase();
        await WaitUntilMainThread(() => offer is not { FreeDraw.IsActive: true } || IsMainScreenFree, token);
        if (IsCaseTaken)
            return;
        SetStageStarted();
        await ShowTip(new(() => MainScreen?.ShopButton, TipPlace.Right, () => ShopScreen is not null) { Text = tipTerm.ToString() }, token);
    }

    protected Task LeadToCases(CancellationToken token) => IsCaseTaken ? Task.CompletedTask : ShowTip(
        new(() => ShopScreen?.GetGroup(ShopPageId.Cases).Toggle, TipPlace.Right, () => ShopScreen?.GetGroup(ShopPageId.Cases).Toggle is { IsActive: true }), token);

    protected Task LeadToCase(CancellationToken token)
    {
        return IsCaseTaken ? Task.CompletedTask : ShowTip(
            new(() => FindCard()?.DrawButton, TipPlace.Right, () => IsCaseOpen)
            {
                FindLifted = FindCard,
                Prepare = async inner =>
                {
                    // Until the shelf has stopped scrolling.
                    await Wait.Seconds(0.3, inner);
                    ShopScreen?.SetScrollEnable(false);
                },
            },
            token);

        UICaseOfferCard? FindCard() => FindFreeCase() is { } offer ? CasesPage?.GetCard(offer.Id) : null;
    }

    protected Task WaitForCase(CancellationToken token) => WaitUntilMainThread(() => !IsCaseOpen, token);

    protected async Task LeadBack(CancellationToken token)
    {
        if (ShopScreen is not { } shop)
            return;
        await ShowTip(BackTip(shop), token);
        if (shop.Exists())
            shop.SetScrollEnable(true);
    }

    private ICaseOfferModel? FindFreeCase() => _caseOffersService.GetOffers().Offers.FirstOrDefault(offer => offer.FreeDraw is not null);
}
