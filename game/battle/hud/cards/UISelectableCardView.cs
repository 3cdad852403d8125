namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>A card that the player may take.</summary>
public sealed class UISelectableCardView : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private UIBattleCard _battleCard = null!;
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _description = null!;
    [Authored] private Text _controlKey = null!;
    [Authored, Fill(From.Own | From.Children)] private OnScreenButton _onScreenButton = null!;

    /// <param name="stackLevel">The level that the card would reach.</param>
    /// <param name="controlPath">The control that a tap on the card presses.</param>
    public void Init(CardConfig config, int stackLevel, string controlKey, string controlPath, int level)
    {
        _title.Term = config.Name;
        _description.Term = config.GetDescription(stackLevel, level);
        _controlKey.Content = controlKey;
        _onScreenButton.Path = controlPath;
        _battleCard.Init(config);
        _battleCard.SetStackValue(stackLevel);
    }
}
