namespace Vortane.Core.Battle.Client;

/// <summary>One material laid over all of a unit, and taken off again.</summary>
internal sealed class MaterialLayer
{
    private readonly List<(Renderer Renderer, Material Material)> _instances = [];

    /// <summary>Each renderer's own copy.</summary>
    public IEnumerable<Material> Materials => _instances.Select(instance => instance.Material);

    public void Add(IReadOnlyList<Renderer> renderers, Material material)
    {
        foreach (var renderer in renderers)
            _instances.Add((renderer, renderer.AddMaterial(material)));
    }

    public void Remove()
    {
        foreach (var (renderer, material) in _instances)
        {
            if (renderer.Exists())
                renderer.RemoveMaterial(material);
        }

        _instances.Clear();
    }
}
