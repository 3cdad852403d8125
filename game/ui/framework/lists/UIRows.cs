namespace Vortane.Core.UI;

/// <summary>Rows below each other that are filled again whenever their data changes. Unused rows are pooled.</summary>
public sealed class UIRows<TRow> where TRow : SceneComponent, IPoolObject
{
    private readonly ScenePool<TRow> _pool;
    private readonly List<TRow> _rows = [];

    public UIRows(TemplatePoolConfig<TRow, ReferencePoolConfig> config)
    {
        // A template in the same list as its copies must not count as a row.
        if (!config.TemplateSource.SceneObject.IsTemplate)
            config.TemplateSource.SceneObject.Active = false;
        _pool = new ScenePool<TRow>(new TemplateInstanceProvider<TRow>(config.TemplateSource), config.PoolConfig);
    }

    /// <summary>Adds a row below the others.</summary>
    public TRow Add()
    {
        var row = _pool.Get();
        row.Transform.ToLastSibling();
        _rows.Add(row);
        return row;
    }

    public void Clear() => _pool.ReleaseAll(_rows);
}
