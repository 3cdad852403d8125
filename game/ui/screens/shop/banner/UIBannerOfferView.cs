/*
 * Fills its tabs with the variants from the offer service at each Show and selects the first. A
 * press on a page's button comes back through the delegate from InitTab to PurchaseClicked, then
 * goes to the service. A successful purchase shows the rewards in another window and closes this
 * one.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Offers the beginners' gift: one of up to three variants, once for ever.</summary>
public sealed class UIBannerOfferView : UIModalWindow
{
    [Authored] private UIBannerOfferTabGroup _tabGroup = null!;
    [Authored] private OfferTab[] _tabs = [];

    /// <summary>Outside this window, which closes when the rewards are shown.</summary>
    [Authored] private UIRewardsDisplayModal _rewardsDisplayModal = null!;

    private BannerOfferService _offerService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;

    public event Action? Clicked;
    public event Action? Confirmed;

    [Inject]
    public void Constructor(BannerOfferService offerService, RewardCardDataFactory rewardCardDataFactory) =>
        (_offerService, _rewardCardDataFactory) = (offerService, rewardCardDataFactory);

    public override void Show()
    {
        base.Show();
        var variants = _offerService.GetVariants();
        // Runs over the tabs, not the variants, so that spare ones are hidden: with two variants
        // and three tabs, the third goes dark.
        for (var i = 0; i < _tabs.Length; i++)
        {
            // With a single variant there are no tabs.
            _tabs[i].Tab.SceneObject.Active = i < variants.Count && variants.Count > 1;
            _tabs[i].FakeTab.SceneObject.Active = i < variants.Count && variants.Count > 1;
            if (i < variants.Count)
                InitTab(_tabs[i], variants[i]);
        }

        if (variants.Count > 0)
            _tabGroup.Select(_tabs[0].Tab.Id);
    }

    public void PurchaseClicked(string variantId) => PurchaseAsync(variantId).Forget();

    private void InitTab(OfferTab tab, IBannerOfferVariantModel variant)
    {
        // The ids are set before the tab joins the group, because Show selects by id.
        tab.Tab.Id = variant.Id;
        tab.FakeTab.Id = variant.Id;
        tab.Page.Init(() => variant, () => PurchaseClicked(variant.Id), _rewardCardDataFactory);
        _tabGroup.TryAdd(tab.Tab, tab.Page);
    }

    private async Task PurchaseAsync(string variantId)
    {
        Clicked?.Invoke();
        var result = await _offerService.PurchaseAsync(variantId);
        // A failed purchase leaves the window open and raises no Confirmed, though Clicked has
        // been raised by then.
        if (!result.Success)
            return;
        _rewardsDisplayModal.Show([.. result.Rewards.Select(_rewardCardDataFactory.CreateOfferProduct)]);
        SceneObject.Active = false;
        Confirmed?.Invoke();
    }

    /// <param name="FakeTab">Another look of the same variant's tab.</param>
    public readonly record struct OfferTab([field: Authored] UIBannerOfferTab Tab, [field: Authored] UIBannerOfferTab FakeTab, [field: Authored] UIBannerOfferPage Page);
}
