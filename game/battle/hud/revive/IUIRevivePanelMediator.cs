namespace Vortane.Core.UI.Battle.RevivePanel;

/// <summary>Offers the player to go on when all have fallen.</summary>
public interface IUIRevivePanelMediator
{
    /// <summary>False: there is no offer this time.</summary>
    bool TryShow();

    void SetCloseCallback(Action<RevivePanelResult> closeCallback);
}
