using System.Collections;

namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>
/// All items of one kind that the player owns, in the order in which he got them, and what of them is still to be written:
/// one change an item at most. Changes keep their order too, for in it the items come back at the next start.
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

    /// <summary>What has been loaded is no change.</summary>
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
    public IReadOnlyList<KeyValuePair<string, ChangeType>> TakeChanges()
    {
        var taken = _changes.ToArray();
        _changes.Clear();
        return taken;
    }

    /// <summary>Takes changes back that could not be written, as if they had come before those made meanwhile.</summary>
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
