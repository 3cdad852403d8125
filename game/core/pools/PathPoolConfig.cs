namespace Vortane.Infrastructure;

/// <summary>
/// Names containers by paths through the loaded scenes and creates the missing ones: for pools that are described in
/// assets.
/// </summary>
public sealed class PathPoolConfig : IPoolConfig, INormalised
{
    public const char Divider = '/';

    /// <summary>The tooltip of the paths in an editor.</summary>
    public const string PathTooltip = "Names of scene objects from the root down, with '/' between them.";

    [Authored] private string _poolContainerPath = "";
    [Authored] private string _objectContainerPath = "";

    // Resolved at each reading: the asset that holds this serves several worlds, and one battle after the other.
    public Transform? PoolContainer => ResolvePath(_poolContainerPath);

    public Transform? ObjectContainer => ResolvePath(_objectContainerPath);

    [field: Authored] public int InitialCount { get; set; }

    [field: Authored] public int MaxCount { get; set; }

    /// <inheritdoc cref="ReferencePoolConfig.MinMaxCount"/>
    public int MinMaxCount => Math.Max(1, InitialCount);

    void INormalised.Normalise(string address) => MaxCount = Math.Max(MaxCount, MinMaxCount);

    private static Transform? ResolvePath(string path)
    {
        if (path.Length == 0)
            return null;
        var world = World.Current;
        SceneObject? container = null;
        foreach (var name in path.Split(Divider))
        {
            var next = container is null ? world.Scenes.FindByName(name) : container.Find(name);
            container = next ?? new SceneObject(world, name, container);
        }

        return container!.Transform;
    }
}
