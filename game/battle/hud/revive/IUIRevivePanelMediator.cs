namespace Vortane.Core.UI.Battle.RevivePanel;

/// <summary>Offers the player a revive when all heroes have fallen.</summary>
public interface IUIRevivePanelMediator
{
    /// <summary>Returns false if there is no offer this time.</summary>
    bool TryShow();

    void SetCloseCallback(Action<RevivePanelResult> closeCallback);
}
