namespace Vortane.Core.UI.Battle;

/// <summary>A player of the finished battle, with the hero they played.</summary>
public sealed class UIWinPlayerCard : UIHeroCard<WinPlayerCardData>
{
    [Authored] private UIUpgradableLevel _level = null!;
    [Authored] private Text _name = null!;
    [Authored] private Color _localPlayerColor;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _level.SetData(Data.Level + 1);
        _name.Content = Data.UserName;
        _name.Color = Data.IsLocalPlayer ? _localPlayerColor : Color.White;
    }
}
