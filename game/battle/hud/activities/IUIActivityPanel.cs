namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The activities that the player has to complete.</summary>
public interface IUIActivityPanel
{
    IUIActivityPopUpPlayer PopUpPlayer { get; }

    void Add(IUIActivityPanelItem item);

    /// <param name="removedCallback">Called when the item has faded out and was removed.</param>
    void Remove(IUIActivityPanelItem item, Action? removedCallback = null);
}
