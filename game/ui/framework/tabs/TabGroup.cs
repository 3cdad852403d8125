/*
 * Pairs tabs with pages and leaves the selection to a ToggleSelection, to which it gives the ways
 * to show a pair and to announce it. A click on a tab or a call to Select hides the former pair,
 * shows the new one and then raises TabSelected.
 */
namespace Vortane.Core.UI.Tab;

/// <summary>Shows one of several pages: the one whose tab is selected.</summary>
public class TabGroup<T> : SceneComponent where T : notnull
{
    [Authored] private TabLink[] _tabs = [];
    [Authored] private SceneEvent<Tab<T>, TabPage> _tabSelected = new();

    private readonly ToggleSelection<T, TabLink> _selection;

    public TabGroup() => _selection = new("Tab", link => link.Tab, Show, link => _tabSelected.Invoke(link.Tab, link.Page));

    public SceneEvent<Tab<T>, TabPage> TabSelected => _tabSelected;

    public void Add(Tab<T> tab, TabPage page)
    {
        ArgumentNullException.ThrowIfNull(tab);
        ArgumentNullException.ThrowIfNull(page);
        _selection.Add(new TabLink(tab, page));
    }

    /// <summary>Returns false and does nothing if the identifier is already used.</summary>
    public bool TryAdd(Tab<T> tab, TabPage page)
    {
        ArgumentNullException.ThrowIfNull(tab);
        ArgumentNullException.ThrowIfNull(page);
        // Checked first because Add throws on a used identifier.
        if (_selection.Has(tab.Id))
            return false;
        Add(tab, page);
        return true;
    }

    public TabLink GetTab(T id) => _selection.Get(id);

    /// <summary>The tab, its page and the selection don't change.</summary>
    public void Remove(T id) => _selection.Remove(id);

    /// <summary>
    /// Throws on an unknown identifier. Selecting the current one again does nothing while its tab
    /// exists, so no event is raised.
    /// </summary>
    public void Select(T id) => _selection.Select(id);

    protected override void WhenCreated()
    {
        // Adding hides each page, so nothing is selected until a click or Select.
        foreach (var link in _tabs)
            Add(link.Tab, link.Page);
    }

    /// <summary>
    /// Detaches the click handlers from tabs that may outlive the group.
    /// </summary>
    protected override void WhenDestroyed() => _selection.RemoveAll();

    private static void Show(TabLink link, bool isShown)
    {
        link.Tab.SetActive(isShown);
        if (isShown)
            link.Page.Show();
        else
            link.Page.Hide();
    }

    public readonly record struct TabLink([field: Authored] Tab<T> Tab, [field: Authored] TabPage Page);
}
