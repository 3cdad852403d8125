namespace Vortane.Core.UI.Screens.Shop;

/// <summary>
/// Everything that is sold, with all pages side by side in one long shelf. A tab scrolls to its page; when the player
/// scrolls, the selected tab follows.
/// </summary>
[UIScreenTemplate("UIShopScreen")]
public sealed class UIShopScreen : UIScreen
{
    [Authored] private UIShopToggleGroup _toggleGroup = null!;
    [Authored] private ScrollView _scrollRect = null!;

    /// <summary>From left to right: this is the order of the tabs and of the pages.</summary>
    [Authored] private ShopGroup[] _groups = [];

    private readonly Dictionary<ShopPageId, ShopGroup> _groupsMap = [];
    private ShopPageId _requestedId = ShopPageId.DailyOffers;
    private bool _isStarted;

    /// <summary>The scroll position that this screen or the player has set last.</summary>
    private float _place;

    private float Place => _scrollRect.Content.AnchoredPosition.X;

    public void SelectGroup(ShopPageId id)
    {
        _requestedId = id;
        if (_isStarted)
            SelectGroupInternal(id);
    }

    public ShopGroup GetGroup(ShopPageId id) => _groupsMap[id];

    /// <summary>Whether the player can scroll.</summary>
    public void SetScrollEnable(bool enable) => _scrollRect.SwitchedOn = enable;

    protected override void WhenStarted()
    {
        foreach (var group in _groups)
        {
            group.Toggle.Transform.ToLastSibling();
            group.Page.Transform.ToLastSibling();
            _toggleGroup.Add(group.Toggle);
            group.Page.Init();
            _groupsMap.Add(group.Toggle.Id, group);
        }

        _toggleGroup.ToggleSelected.Add(OnToggleSelected);
        _scrollRect.Content.Rebuild();
        SelectGroupInternal(_requestedId);
        _isStarted = true;
    }

    protected override void LateFrame()
    {
        // A mouse wheel does not set the scroll speed, so the position is compared.
        if (!_isStarted || _groups.Length == 0 || MathF.Abs(Place - _place) < 1)
            return;
        _place = Place;
        var fromEnd = _scrollRect.Position.X > 0.5f;
        var shown = (fromEnd ? _groups.Reverse() : _groups).MaxBy(group => _scrollRect.Viewport.GetRelativeIntersectionArea((UiRect)group.Page.Transform));
        _toggleGroup.Select(shown.Toggle.Id, silent: true);
    }

    protected override void WhenDestroyed()
    {
        foreach (var group in _groups)
            group.Page.Dispose();
    }

    private void OnToggleSelected(Toggle<ShopPageId> toggle) => SelectGroupInternal(toggle.Id);

    private void SelectGroupInternal(ShopPageId id)
    {
        var page = _groupsMap[id].Page;
        _toggleGroup.Select(id, silent: true);
        _scrollRect.Stop();
        _scrollRect.ScrollTo((UiRect)page.Transform, 0);
        _place = Place;
    }

    public readonly record struct ShopGroup([field: Authored] UIShopToggle Toggle, [field: Authored] UIShopPage Page);
}
