namespace Vortane.Meta.Features.Shop.Debug;

/// <summary>Opens the page on which a developer changes single daily offers.</summary>
public sealed class EditOfferCommand : ConsoleCommand
{
    private DailyOffersService _service = null!;
    private EditOfferViewBuilder? _page;

    public override string Path => "Meta/Shop/Daily Offers/Edit";

    [Inject]
    public void Constructor(DailyOffersService service) => _service = service;

    public override void Execute()
    {
        KeepOpen = true;
        Console.Push(_page ??= new EditOfferViewBuilder(_service));
    }
}
