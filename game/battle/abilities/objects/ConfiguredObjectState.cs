/*
 * Adds a synced config to the initialised flag of the base state and raises ConfigChanged when it
 * becomes a different one.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>The state of an object with a config.</summary>
public abstract class ConfiguredObjectState<TObject, TConfig> : BattleObjectState<TObject> where TObject : class where TConfig : ScriptableConfig
{
    private readonly SyncVar<TConfig?> _config;

    /// <summary>
    /// The setter passes the same callback to the helper, so both paths go through the comparison
    /// in RaiseIfChanged and an unchanged config raises nothing.
    /// </summary>
    protected ConfiguredObjectState() => _config = new(RaiseIfChanged);

    public event Action? ConfigChanged;

    /// <summary>Written by the server.</summary>
    public TConfig? Config
    {
        get => _config.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifyObjectSyncVar(_config, value, RaiseIfChanged);
        }
    }

    protected virtual void OnConfigChanged() => ConfigChanged?.Invoke();

    private void RaiseIfChanged(TConfig? oldValue, TConfig? newValue)
    {
        if (oldValue != newValue)
            OnConfigChanged();
    }
}
