namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>A task for which some areas have to be captured.</summary>
public sealed class SapperActivityConfig : ActivityTaskConfig, IInheritedConfig, INormalised
{
    [Authored] private CapturableAreaConfig[] _areaConfigs = [];

    private Dictionary<string, CapturableAreaConfig>? _configsById;

    public IReadOnlyList<ICapturableAreaConfig> AreaConfigs => _areaConfigs;

    /// <summary>An area without a config of its own uses the default one.</summary>
    public ICapturableAreaConfig GetAreaConfigurationById(string bindingId)
    {
        _configsById ??= _areaConfigs.ToDictionary(config => config.Id);
        return _configsById.GetValueOrDefault(bindingId) ?? CapturableAreaConfig.CreateDefault(bindingId);
    }

    void INormalised.Normalise(string address)
    {
        foreach (var same in _areaConfigs.GroupBy(config => config.Id).Where(group => group.Count() > 1))
            throw new InvalidOperationException($"Duplicate BindingId '{same.Key}' found.");
    }
}
