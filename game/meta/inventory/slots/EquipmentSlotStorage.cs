/*
 * Keeps one model for each equipment type. A change replaces the model, so one that was fetched
 * earlier keeps its old values. Add and Update mark the storage as dirty, while Init does not.
 */
using System.Collections;

namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>The player's slots, in the order in which they were stored.</summary>
public sealed class EquipmentSlotStorage : IChangeable, IEnumerable<EquipmentSlotModel>
{
    private Dictionary<EquipmentType, EquipmentSlotModel> _models = [];

    public bool IsDirty { get; set; }

    /// <summary>Loading does not count as a change.</summary>
    public void Init(Dictionary<EquipmentType, EquipmentSlotModel> models) => _models = models;

    /// <summary>
    /// Throws for a type without a slot; Contains tells beforehand.
    /// </summary>
    public EquipmentSlotModel Get(EquipmentType type) => _models[type];

    public bool Contains(EquipmentType type) => _models.ContainsKey(type);

    public void Add(EquipmentSlotModel model)
    {
        // Throws if the type already has a slot, and IsDirty then stays as it was.
        _models.Add(model.Type, model);
        IsDirty = true;
    }

    public void Update(EquipmentSlotModel model)
    {
        // Without this check the assignment below would silently add a missing slot.
        if (!_models.ContainsKey(model.Type))
            throw new ArgumentException($"Model with type {model.Type} not found");
        _models[model.Type] = model;
        IsDirty = true;
    }

    public IEnumerator<EquipmentSlotModel> GetEnumerator() => _models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
