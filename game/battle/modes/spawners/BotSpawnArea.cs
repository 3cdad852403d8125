namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>A square in which bots can be spawned. It keeps the position that it has when the scene is created.</summary>
public sealed class BotSpawnArea : Component, ISpawnPositionProvider, INormalised
{
    public const float MinRadius = 1;
    public const float MaxRadius = 1000;
    public const float MinBotOffset = 1;
    public const float MaxBotOffset = 1000;

    /// <summary>From the place where a bot appears to its home.</summary>
    [Authored] public Vector3 HomePositionOffset;

    [Authored] private float _distanceBetweenBots = MinBotOffset;

    private ISpawnPositionProvider _spawnPositionProvider = null!;

    /// <summary>Half of a side.</summary>
    [field: Authored] public float Radius { get; private set; } = MinRadius;

    /// <summary>Bots that are called without an area of their own may come here, such as those of a destroyed totem.</summary>
    [field: Authored] public bool AvailableForCustomSpawner { get; private set; }

    public Vector3 Center => Transform.Position;

    [Inject]
    public void ComponentConstructor(AreaRandom random, ILogger<CachedSpawnPositionProvider> logger) => _spawnPositionProvider =
        new AutoResetSpawnPositionProvider(new CachedSpawnPositionProvider(random, logger, Center, Radius, _distanceBetweenBots, HomePositionOffset));

    public bool TryGetPosition(out Vector3 position, out Vector3 homePosition)
    {
        try
        {
            return _spawnPositionProvider.TryGetPosition(out position, out homePosition);
        }
        catch (Exception failure)
        {
            World.Log.Exception(failure);
            World.Log.Error($"BotSpawnArea error. '{Transform.Parent?.SceneObject.Name}.{SceneObject.Name}' cannot provide spawn position.");
            throw;
        }
    }

    public void Reset() => _spawnPositionProvider.Reset();

    void INormalised.Normalise(string address)
    {
        Radius = Math.Clamp(Radius, MinRadius, MaxRadius);
        _distanceBetweenBots = Math.Clamp(_distanceBetweenBots, MinBotOffset, MaxBotOffset);
    }
}
