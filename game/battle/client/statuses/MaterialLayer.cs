namespace Vortane.Core.Battle.Client;

/// <summary>An additional material on all renderers of a unit, which can be removed again.</summary>
internal sealed class MaterialLayer
{
    private readonly List<(Renderer Renderer, Material Material)> _instances = [];

    /// <summary>A separate copy for each renderer.</summary>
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
