namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The activities that the player has to see to.</summary>
public interface IUIActivityPanel
{
    IUIActivityPopUpPlayer PopUpPlayer { get; }

    void Add(IUIActivityPanelItem item);

    /// <param name="removedCallback">Called when the item has faded out and left.</param>
    void Remove(IUIActivityPanelItem item, Action? removedCallback = null);
}
