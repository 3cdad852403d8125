namespace Vortane.Core.UI.Screens.Shop;

/// <summary>All that is sold, page beside page in one long shelf. A tab leads to its page; whoever moves the shelf himself sees the tabs follow.</summary>
[UIScreenTemplate("UIShopScreen")]
public sealed class UIShopScreen : UIScreen
{
    [Authored] private UIShopToggleGroup _toggleGroup = null!;
    [Authored] private ScrollView _scrollRect = null!;

    /// <summary>From left to right: the tabs and the shelf take their order from here.</summary>
    [Authored] private ShopGroup[] _groups = [];

    private readonly Dictionary<ShopPageId, ShopGroup> _groupsMap = [];
    private ShopPageId _requestedId = ShopPageId.DailyOffers;
    private bool _isStarted;

    /// <summary>Where this screen or the player has left the shelf.</summary>
    private float _place;

    private float Place => _scrollRect.Content.AnchoredPosition.X;

    public void SelectGroup(ShopPageId id)
    {
        _requestedId = id;
        if (_isStarted)
            SelectGroupInternal(id);
    }

    public ShopGroup GetGroup(ShopPageId id) => _groupsMap[id];

    /// <summary>Off: the player can't move the shelf.</summary>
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
        // A wheel gives the shelf no speed, so its place is looked at.
        if (!_isStarted || _groups.Length == 0 || MathF.Abs(Place - _place) < 1)
            return;
        _place = Place;
        var fromEnd = _scrollRect.Position.X > 0.5f;
        var shown = (fromEnd ? _groups.Reverse() : _groups).MaxBy(group => _scrollRect.Viewport.GetRelativeIntersectionArea((UiRect)group.Page.Transform));
        _toggleGroup.Select(shown.Toggle.Id, silent: true);
    }

    protected override void WhenDestroyed()
    {
        _toggleGroup.ToggleSelected.Remove(OnToggleSelected);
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
