using System.Globalization;

namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>The icon of an ability, with its level. When it is pressed, a tooltip can explain the ability.</summary>
public sealed class UIAbilityInfo : SceneComponent, IPoolObject, ITooltipData
{
    [Authored] private Image _icon = null!;
    [Authored] private Text _level = null!;

    private ImpactConfig? _impactConfig;

    string ITooltipData.Title => _impactConfig?.Name.ToString() ?? "";

    string ITooltipData.Description => _impactConfig?.Description.ToString() ?? "";

    public void SetInfo(ImpactConfig? impactConfig, int level)
    {
        _impactConfig = impactConfig;
        _icon.Sprite = impactConfig?.Icon;
        _level.Content = level.ToString(CultureInfo.InvariantCulture);
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease()
    {
    }
}
