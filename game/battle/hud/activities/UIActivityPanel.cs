/*
 * Holds the activity items in a bar panel that is created on first use, and passes Add and Remove
 * on to it.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <inheritdoc/>
public sealed class UIActivityPanel : SceneComponent, IUIActivityPanel
{
    [Authored, Fill(From.Own)] private UIActivityPopUpPlayer _popUpPlayer = null!;
    [Authored] private UiRect _itemsContainer = null!;

    private IUIBarPanel<IUIActivityPanelItem>? _barPanelCache;

    public IUIActivityPopUpPlayer PopUpPlayer => _popUpPlayer;

    public IUIBarPanel<IUIActivityPanelItem> BarPanel => _barPanelCache ??= new UIBarPanel<IUIActivityPanelItem>(new UIPanel<IUIActivityPanelItem>(_itemsContainer));

    public void Add(IUIActivityPanelItem item) => BarPanel.Add(item);

    /// <summary>
    /// Without a callback, an empty one is passed, so the bar panel gets one in either case.
    /// </summary>
    public void Remove(IUIActivityPanelItem item, Action? removedCallback = null) => BarPanel.Remove(item, removedCallback ?? (static () => { }));
}
