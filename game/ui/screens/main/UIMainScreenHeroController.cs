/*
 * Keeps the hero preview in step with the player's selection. WhenStarted subscribes to the hero
 * service and draws the first preview itself, and later selections arrive through the same
 * ShowSelected. The hero is taken from the inventory each time, and UpdatePreview copies its name,
 * pictures and class into the layout.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Shows the hero for the next battle, and leads to all heroes.</summary>
public sealed class UIMainScreenHeroController : SceneComponent, IClick
{
    [Authored] private LocalText _name = null!;
    [Authored] private Image _background = null!;
    [Authored] private Image _icon = null!;
    [Authored] private UIHeroClass _class = null!;
    [Authored] private EntityRaritySpriteMap _backgroundSprites = null!;

    private InventoryFacade _inventoryFacade = null!;
    private HeroService _heroService = null!;
    private IUIService _uiService = null!;

    [Inject]
    public void Constructor(InventoryFacade inventoryFacade, HeroService heroService, IUIService uiService) =>
        (_inventoryFacade, _heroService, _uiService) = (inventoryFacade, heroService, uiService);

    /// <summary>
    /// Draws whichever hero it is given, selected or not. The next Selected event replaces it with
    /// the selected one.
    /// </summary>
    public void UpdatePreview(HeroItemModel hero)
    {
        var config = hero.Config;
        _name.Term = config.Name;
        _background.Sprite = _backgroundSprites.Get(config.Rarity);
        _icon.Sprite = config.GetLargeIcon();
        _class.SetData(config.Rarity, config.Class);
    }

    void IClick.Click(PointerEvent? pointer) => _uiService.ShowAsync<UIHeroesMenuScreen>().Forget();

    protected override void WhenStarted()
    {
        _heroService.Selected += ShowSelected;
        // The event reports only later changes, so the first preview needs this call. The empty id
        // does no harm, because ShowSelected does not read it.
        ShowSelected("");
    }

    /// <summary>
    /// The service's event would otherwise keep calling a destroyed component.
    /// </summary>
    protected override void WhenDestroyed() => _heroService.Selected -= ShowSelected;

    private void ShowSelected(string id)
    {
        // Without a selected hero the preview stays as it was.
        if (_inventoryFacade.GetSelectedHero() is { } hero)
            UpdatePreview(hero);
    }
}
