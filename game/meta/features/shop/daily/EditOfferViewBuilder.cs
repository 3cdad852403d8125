/*
 * Builds the debug page on which one daily offer is picked, marked as purchased or updated. Its
 * handlers act on the identifier picked last and then reread the check box from the service.
 */
namespace Vortane.Meta.Features.Shop.Debug;

public sealed class EditOfferViewBuilder : ConsolePage
{
    private readonly DailyOffersService _service;
    private readonly string[] _ids;
    private readonly ConsoleCheckBox _purchased;
    private string _id;

    public EditOfferViewBuilder(DailyOffersService service) : base("Daily Offers")
    {
        _service = service;
        _ids = [.. service.GetOffers().Offers.Select(offer => offer.Id)];
        _id = _ids.FirstOrDefault("");
        DropDown("Offer", _ids, 0, Choose);
        // With no offers the length test keeps IsPurchased from looking up an offer that isn't
        // there.
        _purchased = CheckBox("Purchased", _ids.Length > 0 && IsPurchased, isOn => service.ForceSetPurchased(_id, isOn));
        Button("Update", Update);
    }

    private bool IsPurchased => _service.GetOffers().GetOffer(_id).IsPurchased;

    private void Choose(int index)
    {
        _id = _ids[index];
        _purchased.Value = IsPurchased;
    }

    private void Update()
    {
        _service.ForceUpdateOffer(_id);
        _purchased.Value = IsPurchased;
    }
}
