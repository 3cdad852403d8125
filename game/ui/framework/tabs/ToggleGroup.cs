namespace Vortane.Core.UI.Tab;

/// <summary>Keeps at most one of its toggles selected.</summary>
public class ToggleGroup<T> : SceneComponent where T : notnull
{
    [Authored] private Toggle<T>[] _toggles = [];
    [Authored] private SceneEvent<Toggle<T>> _toggleSelected = new();

    private readonly ToggleSelection<T, Toggle<T>> _selection;

    public ToggleGroup() => _selection = new("Toggle", toggle => toggle, (toggle, isShown) => toggle.SetActive(isShown), toggle => _toggleSelected.Invoke(toggle));

    public SceneEvent<Toggle<T>> ToggleSelected => _toggleSelected;

    public void Add(Toggle<T> toggle)
    {
        ArgumentNullException.ThrowIfNull(toggle);
        _selection.Add(toggle);
    }

    /// <summary>The selection stays as it is.</summary>
    public void Remove(T id) => _selection.Remove(id);

    /// <param name="silent">No events: code that fills a window must not store what it shows.</param>
    public void Select(T id, bool silent = false) => _selection.Select(id, silent);

    protected override void WhenCreated()
    {
        foreach (var toggle in _toggles)
            Add(toggle);
    }

    protected override void WhenDestroyed() => _selection.RemoveAll();
}
