/*
 * Indexes each config under its interfaces, its own class and its base classes that are configs,
 * so a lookup by type needs no search through the others. InitializeAsync starts the load and
 * shares its task, LoadAsync hands the asset's entries to Add in their order, and GetByType builds
 * a new dictionary from the list of one type.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public class ConfigRepository(Preferences preferences, World world) : IConfigRepository
{
    private readonly Dictionary<Type, List<IConfig>> _configs = [];
    private readonly ILogger<ConfigRepository> _logger = LoggerFactory.CreateLogger<ConfigRepository>();
    private Task? _initialization;

    public bool IsInitialized => _initialization is { IsCompletedSuccessfully: true };

    public Task InitializeAsync()
    {
        // Only a failed load is repeated.
        if (_initialization is null or { IsFaulted: true })
            _initialization = LoadAsync();
        // Callers that come while the load runs get the same task, so the entries aren't added
        // twice.
        return _initialization;
    }

    public void Add(IConfig config)
    {
        foreach (var contract in config.GetType().GetInterfaces())
            Add(contract, config);
        // A class derived directly from ScriptableConfig is listed under itself and under
        // ScriptableConfig. Interfaces were handled above, so no list gets the config twice from
        // one call.
        for (var type = config.GetType(); type is not null && type.IsAssignableTo(typeof(IConfig)); type = type.BaseType)
            Add(type, config);
    }

    public IReadOnlyDictionary<string, T> GetByType<T>() where T : IConfig
    {
        // Configs added by hand also pass this check. Once it passes, a type without configs gives
        // an empty dictionary.
        if (_configs.Count == 0 && !IsInitialized)
            throw new InvalidOperationException($"The configs of the type {typeof(T).Name} were requested before they were loaded. Create the object that needs them later, or inject a Lazy<> of them.");
        var found = new Dictionary<string, T>();
        foreach (var config in _configs.GetValueOrDefault(typeof(T), []))
        {
            // Identifiers are compared only within the requested type, so two configs that share
            // one fail here, not while loading.
            if (!found.TryAdd(config.Id, (T)config))
                throw new ArgumentException($"{found[config.Id]} and {config} have the same id '{config.Id}'. Change one.");
        }

        return found;
    }

    private void Add(Type type, IConfig config)
    {
        if (!_configs.TryGetValue(type, out var configs))
            _configs[type] = configs = [];
        configs.Add(config);
    }

    private async Task LoadAsync()
    {
        _logger.LogInfo("Initialize...");
        var asset = await preferences.ConfigRepository.Load(world.Content);
        foreach (var config in asset.Configs)
        {
            if (config is null)
                _logger.LogError($"{asset} has an empty entry in its list of configs. Set it or remove it.");
            else
                Add(config);
        }
    }
}
