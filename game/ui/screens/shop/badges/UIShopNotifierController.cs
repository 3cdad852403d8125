namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Marks the way into the shop while any section has something new.</summary>
public sealed class UIShopNotifierController : UIConditionalNotifierController
{
    private IReadOnlyList<IShopNotifierMember> _notifierMembers = [];

    protected override bool HasNews => _notifierMembers.Any(member => !member.IsViewed);

    [Inject]
    public void Constructor(TickableJobService tickService, IReadOnlyList<IShopNotifierMember> notifierMembers)
    {
        Constructor(tickService);
        _notifierMembers = notifierMembers;
    }
}
