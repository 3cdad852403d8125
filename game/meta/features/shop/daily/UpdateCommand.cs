/*
 * Console command that makes the daily offers service update its model on demand; the service is
 * injected before Execute needs it.
 */
namespace Vortane.Meta.Features.Shop.Debug;

/// <summary>Begins the shop's next day.</summary>
public sealed class UpdateCommand : ConsoleCommand
{
    private DailyOffersService _service = null!;

    public override string Path => "Meta/Shop/Daily Offers/Update";

    [Inject]
    public void Constructor(DailyOffersService service) => _service = service;

    public override void Execute() => _service.ForceUpdateModel();
}
