namespace Vortane.Core.Battle.Shared.Catching;

/// <summary>
/// Keeps the colliders that are inside the triggers on its object and pass all filters beside it. One that is destroyed
/// inside is dropped without an event; one that is deactivated there is lost in the next frame.
/// </summary>
public sealed class ObjectCatcher : SceneComponent, ITriggerReports
{
    private readonly List<Collider> _objects = [];

    /// <summary>How many levels above a collider the filters look: a unit's component is two above its body.</summary>
    [Authored] private int _filteringParentIndex;

    private IFilter[]? _filters;

    [field: Authored] public SceneEvent<Collider> Caught { get; private set; } = new();

    [field: Authored] public SceneEvent<Collider> Lost { get; private set; } = new();

    /// <summary>In the order in which they entered.</summary>
    public IReadOnlyList<Collider> Objects => _objects;

    /// <summary>Reports them as lost, the last one first.</summary>
    public void LoseAllObjects()
    {
        for (var i = _objects.Count - 1; i >= 0; i--)
        {
            // A listener may call this method itself and empty the list.
            if (i < _objects.Count && _objects[i].Exists())
                Lost.Invoke(_objects[i]);
        }

        _objects.Clear();
    }

    void ITriggerReports.TriggerEntered(Collider other)
    {
        if (_objects.Contains(other) || !IsMatching(other))
            return;
        _objects.Add(other);
        Caught.Invoke(other);
    }

    void ITriggerReports.TriggerLeft(Collider other)
    {
        if (_objects.Remove(other))
            Lost.Invoke(other);
    }

    protected override void Frame()
    {
        for (var i = _objects.Count - 1; i >= 0; i--)
        {
            if (i >= _objects.Count)
                continue;
            var caught = _objects[i];
            if (caught.Exists() && caught.SceneObject.ActiveInScene)
                continue;
            _objects.RemoveAt(i);
            if (caught.Exists())
                Lost.Invoke(caught);
        }
    }

    protected override void WhenDestroyed() => LoseAllObjects();

    private bool IsMatching(Collider other)
    {
        if (other.Transform.GetRecursiveParent(_filteringParentIndex)?.SceneObject is not { } target)
            return false;
        _filters ??= [.. SceneObject.GetAll<IFilter>()];
        return Array.TrueForAll(_filters, filter => filter.IsMatching(target));
    }
}
