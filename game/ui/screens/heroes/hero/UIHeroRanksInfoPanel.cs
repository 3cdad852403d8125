namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>The ranks that a hero has reached and those still to come.</summary>
public sealed class UIHeroRanksInfoPanel : SceneComponent
{
    [Authored] private TemplatePoolConfig<UIHeroRankInfoPanel, ReferencePoolConfig> _rankInfoPoolConfig = null!;

    private UIRows<UIHeroRankInfoPanel> _rankInfoPanels = null!;

    public void Init() => _rankInfoPanels = new(_rankInfoPoolConfig);

    public void SetData(HeroItemModel model)
    {
        _rankInfoPanels.Clear();
        foreach (var level in model.Levels.Where(level => level.IsRankUp))
            _rankInfoPanels.Add().SetData(model, level);
    }
}
