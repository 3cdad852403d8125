namespace Vortane.Core.Battle;

/// <summary>A task for which some spawners have to be outlived.</summary>
public sealed class SurviveArenaActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [Authored] private BotSpawnerConfig[] _spawners = [];

    public IReadOnlyList<BotSpawnerConfig> Spawners => _spawners;
}
