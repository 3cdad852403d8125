namespace Vortane.Core.UI.Battle;

/// <summary>Tells how the battle has ended and what it has brought.</summary>
public interface IUIWinPanelMediator
{
    void SetScoresTable(WinPanelData data, Action onExitClicked);
}
