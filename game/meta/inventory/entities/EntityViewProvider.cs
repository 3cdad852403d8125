namespace Vortane.Meta.Features.Common.Config;

/// <summary>The pictures of an item, and its model on the ground in a battle. Missing ones are logged and replaced.</summary>
public sealed class EntityViewProvider
{
    [Authored] private Sprite? _stubSprite;
    [Authored] private SceneObject? _stubTemplate;
    [Authored] private KVP[] _data = [];
    private string _entityId = "";
    private Dictionary<EntityViewType, object?>? _mapCache;

    public IReadOnlyList<KVP> Data
    {
        init => _data = [.. value];
    }

    public T? Get<T>(EntityViewType type) where T : class
    {
        var isThere = GetMap().TryGetValue(type, out var asset);
        if (asset is T view)
            return view;
        World.Current.Log.Error($"Entity '{_entityId}' view '{type}' {(isThere ? "is not configured or is of the wrong type" : "not found")}");
        return GetStubAsset<T>();
    }

    public T? GetStubAsset<T>() where T : class =>
        typeof(T) == typeof(Sprite) ? _stubSprite as T : typeof(T) == typeof(SceneObject) ? _stubTemplate as T : null;

    /// <summary>Sets the owner of these views, for error messages.</summary>
    public void Validate(string entityId) => _entityId = entityId;

    public IReadOnlyDictionary<EntityViewType, object?> GetMap() => _mapCache ??= _data.ToDictionary(view => view.Key, view => view.Value);

    /// <summary>A view, which is a picture or a template.</summary>
    public readonly record struct KVP([field: Authored] EntityViewType Key, [field: Authored] Sprite? Sprite = null, [field: Authored] SceneObject? Template = null)
    {
        public object? Value => (object?)Sprite ?? Template;

        public Type GetObjectType() => Key switch
        {
            EntityViewType.Sprite_Small or EntityViewType.Sprite_Medium or EntityViewType.Sprite_Large => typeof(Sprite),
            EntityViewType.Template_Loot => typeof(SceneObject),
            _ => typeof(object),
        };
    }
}
