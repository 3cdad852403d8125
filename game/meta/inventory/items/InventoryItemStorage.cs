using System.Collections;

namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>
/// All items of one kind that the player owns, in the order in which they were received, and the changes that are still
/// to be written, at most one for each item. Changes keep their order too, because items are loaded in the order in
/// which they were written.
/// </summary>
public sealed class InventoryItemStorage<TModel> : IEnumerable<TModel> where TModel : InventoryItemModel
{
    private readonly OrderedDictionary<string, ChangeType> _changes = [];
    private OrderedDictionary<string, TModel> _models = [];

    public enum ChangeType : byte
    {
        Add = 0,
        Remove = 1,
        Update = 2,
    }

    public IReadOnlyDictionary<string, ChangeType> Changes => _changes;

    /// <summary>Loading does not count as a change.</summary>
    public void Init(IEnumerable<TModel> models) => _models = new(models.Select(model => KeyValuePair.Create(model.Id, model)));

    public TModel Get(string id) => _models[id];

    public bool Contains(string id) => _models.ContainsKey(id);

    public bool TryGet(string id, [MaybeNullWhen(false)] out TModel model) => _models.TryGetValue(id, out model);

    public void Add(TModel model)
    {
        _models.Add(model.Id, model);
        _changes[model.Id] = ChangeType.Add;
    }

    public void Update(TModel model)
    {
        if (!_models.ContainsKey(model.Id))
            throw new ArgumentException($"Model with id {model.Id} not found");
        _models[model.Id] = model;
        // An item that is still to be added is written in its state at that time anyway.
        _changes.TryAdd(model.Id, ChangeType.Update);
    }

    public void Remove(string id)
    {
        if (!_models.Remove(id))
            return;
        if (_changes.TryGetValue(id, out var change) && change == ChangeType.Add)
            _changes.Remove(id);
        else
            _changes[id] = ChangeType.Remove;
    }

    /// <summary>Returns the changes to write and clears their list.</summary>
    public IReadOnlyList<KeyValuePair<string, ChangeType>> TakeChanges()
    {
        var taken = _changes.ToArray();
        _changes.Clear();
        return taken;
    }

    /// <summary>Puts back changes that could not be written, before those that were made meanwhile.</summary>
    public void Restore(IEnumerable<KeyValuePair<string, ChangeType>> changes)
    {
        var newer = TakeChanges();
        foreach (var (id, change) in changes)
            _changes.Add(id, change);
        foreach (var (id, change) in newer)
        {
            if (!_changes.TryGetValue(id, out var older) || older != ChangeType.Add)
                _changes[id] = change;
            else if (change == ChangeType.Remove)
                _changes.Remove(id);
        }
    }

    public IEnumerator<TModel> GetEnumerator() => _models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
