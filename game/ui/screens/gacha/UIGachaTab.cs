/*
 * Binds a toggle, an icon, a name and a badge to one gacha. UIGachaScreen calls Init before it
 * adds the toggle to the group, which selects toggles by the id set there.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Chooses a gacha.</summary>
public sealed class UIGachaTab : SceneComponent
{
    [Authored] private UIGachaToggle _toggle = null!;
    [Authored] private Image _icon = null!;
    [Authored] private LocalText _name = null!;
    [Authored] private UIGachaNotifierController _notifier = null!;

    public string GachaId { get; private set; } = "";

    public UIGachaToggle Toggle => _toggle;

    public SceneEvent<Toggle> ValueChanged => _toggle.ValueChanged;

    public void Init(GachaService gachaService, IGachaModel gacha)
    {
        GachaId = gacha.Id;
        _toggle.Id = gacha.Id;
        // Throws if the service has no config with the gacha's id.
        var config = gachaService.Configs.First(config => config.Id == gacha.Id);
        _icon.Sprite = config.Icon;
        _name.Term = config.Name;
        _notifier.SpecificConfig = config;
        // Narrows the badge to this tab's gacha; with All, news elsewhere would light it too.
        _notifier.Type = UIGachaNotifierController.NotifierType.Specific;
    }
}
