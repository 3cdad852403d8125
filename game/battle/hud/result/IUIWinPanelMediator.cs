namespace Vortane.Core.UI.Battle;

/// <summary>Shows the result of the battle and its rewards.</summary>
public interface IUIWinPanelMediator
{
    void SetScoresTable(WinPanelData data, Action onExitClicked);
}
