namespace Vortane.Core.Battle;

/// <summary>A task for which some spawners have to be cleared.</summary>
public sealed class ClearArenaActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [Authored] private BotSpawnerConfig[] _targetsToClear = [];

    public IReadOnlyList<BotSpawnerConfig> TargetsToClear => _targetsToClear;
}
