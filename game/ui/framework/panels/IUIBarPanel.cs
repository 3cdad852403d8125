namespace Vortane.Core.UI;

/// <summary>A panel whose items come and go smoothly.</summary>
public interface IUIBarPanel<TBar> : IUIPanel<TBar> where TBar : IUIBarPanelItem
{
    /// <param name="removedCallback">Called when the item has faded out and left. Until then the panel contains it.</param>
    void Remove(TBar item, Action removedCallback);
}
