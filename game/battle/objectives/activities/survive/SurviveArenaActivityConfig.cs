namespace Vortane.Core.Battle;

/// <summary>A task for which the waves of some spawners have to be survived.</summary>
public sealed class SurviveArenaActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [Authored] private BotSpawnerConfig[] _spawners = [];

    public IReadOnlyList<BotSpawnerConfig> Spawners => _spawners;
}
