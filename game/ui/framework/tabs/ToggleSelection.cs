namespace Vortane.Core.UI.Tab;

/// <summary>The common part of groups of tabs and of toggles: entries by their identifiers, of which one at most is selected.</summary>
/// <param name="kind">The name of an entry in error messages.</param>
/// <param name="toggleOf">The toggle of an entry.</param>
/// <param name="show">Makes an entry look selected, or not.</param>
/// <param name="selected">Called for a new selection.</param>
internal sealed class ToggleSelection<TId, TEntry>(string kind, Func<TEntry, Toggle<TId>> toggleOf, Action<TEntry, bool> show, Action<TEntry> selected) where TId : notnull
{
    private readonly Dictionary<TId, TEntry> _entries = [];
    private (TEntry Entry, bool IsThere) _active;

    public bool Has(TId id) => _entries.ContainsKey(id);

    public TEntry Get(TId id) => _entries[id];

    public void Add(TEntry entry)
    {
        var toggle = toggleOf(entry);
        if (_entries.ContainsKey(toggle.Id))
            throw new ArgumentException($"{kind} with id {toggle.Id} already registered");
        show(entry, false);
        toggle.Clicked.Add(SelectClicked);
        _entries.Add(toggle.Id, entry);
    }

    /// <summary>The selection is kept, even if it is the removed entry.</summary>
    public void Remove(TId id)
    {
        if (_entries.Remove(id, out var entry))
            toggleOf(entry).Clicked.Remove(SelectClicked);
    }

    public void Select(TId id, bool silent = false)
    {
        if (!_entries.TryGetValue(id, out var entry))
            throw new ArgumentException($"{kind} with id {id} not found");
        Select(entry, silent);
    }

    public void RemoveAll()
    {
        foreach (var id in _entries.Keys.ToArray())
            Remove(id);
    }

    private void SelectClicked(Toggle toggle) => Select(_entries[((Toggle<TId>)toggle).Id], silent: false);

    private void Select(TEntry entry, bool silent)
    {
        if (_active.IsThere)
        {
            // A list may have been created again: then the same identifier has another toggle.
            var former = toggleOf(_active.Entry);
            if (former.Exists() && EqualityComparer<TId>.Default.Equals(former.Id, toggleOf(entry).Id))
                return;
            show(_active.Entry, false);
        }

        show(entry, true);
        _active = (entry, true);
        if (!silent)
            selected(entry);
    }
}
