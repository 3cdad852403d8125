using System.Collections;

namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>All items of one kind that the player owns, and what of them is still to be written: one change an item at most.</summary>
public sealed class InventoryItemStorage<TModel> : IEnumerable<TModel> where TModel : InventoryItemModel
{
    private readonly Dictionary<string, ChangeType> _changes = [];
    private Dictionary<string, TModel> _models = [];

    public enum ChangeType : byte
    {
        Add = 0,
        Remove = 1,
        Update = 2,
    }

    public IReadOnlyDictionary<string, ChangeType> Changes => _changes;

    /// <summary>What has been loaded is no change.</summary>
    public void Init(Dictionary<string, TModel> models) => _models = models;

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
        // An item that is still to be added is added as it is then.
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

    /// <summary>Hands the changes out to be written.</summary>
    public IReadOnlyDictionary<string, ChangeType> TakeChanges()
    {
        var taken = _changes.ToDictionary();
        _changes.Clear();
        return taken;
    }

    /// <summary>Takes a change back that could not be written, as if it had come before those made meanwhile.</summary>
    public void Restore(string id, ChangeType change)
    {
        if (!_changes.TryGetValue(id, out var newer))
            _changes[id] = change;
        else if (change == ChangeType.Add && newer == ChangeType.Update)
            _changes[id] = ChangeType.Add;
        else if (change == ChangeType.Add && newer == ChangeType.Remove)
            _changes.Remove(id);
    }

    public IEnumerator<TModel> GetEnumerator() => _models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
