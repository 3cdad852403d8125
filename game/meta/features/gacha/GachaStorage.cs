/*
 * Keeps the gacha models by id and enumerates them for writing. Init takes over the given
 * dictionary without marking a change. Update alters no model: it checks that the id is known and
 * then raises IsDirty.
 */
using System.Collections;

namespace Vortane.Meta.Features.Gacha;

public sealed class GachaStorage : IChangeable, IEnumerable<GachaModel>
{
    private IReadOnlyDictionary<string, GachaModel> _models = new Dictionary<string, GachaModel>();

    public bool IsDirty { get; set; }

    public void Init(IReadOnlyDictionary<string, GachaModel> models) => _models = models;

    public bool TryGet(string id, [NotNullWhen(true)] out GachaModel? model) => _models.TryGetValue(id, out model);

    /// <summary>Marks the change to be written.</summary>
    public void Update(GachaModel model)
    {
        // Thrown before the flag is set, so an unknown id leaves the storage unmarked.
        if (!_models.ContainsKey(model.Id))
            throw new ArgumentException($"Model with id {model.Id} not found");
        IsDirty = true;
    }

    public IEnumerator<GachaModel> GetEnumerator() => _models.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
