namespace Vortane.Core.Battle;

/// <summary>A task for which one unit of each listed kind has to fall.</summary>
public sealed class KillUnitsActivityConfig : ActivityTaskConfig, IInheritedConfig
{
    [Authored] private UnitConfig[] _units = [];

    public IReadOnlyList<UnitConfig> Units => _units;
}
