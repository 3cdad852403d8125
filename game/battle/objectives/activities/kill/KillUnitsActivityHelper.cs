namespace Vortane.Core.Battle;

/// <summary>
/// Finds the targets of a task: a unit is one if its config, or that of one of its later phases, is listed.
/// </summary>
public static class KillUnitsActivityHelper
{
    public static bool IsUnitTarget(UnitNetworkState state, IReadOnlyKillUnitsTaskState taskState) => IsUnitTarget(state.UnitConfig, taskState);

    public static bool IsUnitTarget(UnitConfig? config, IReadOnlyKillUnitsTaskState taskState)
    {
        for (var at = config; at is not null; at = at.UnitPhaseConfig?.UnitConfig)
        {
            if (taskState.IsUnitTarget(at.Id))
                return true;
        }

        return false;
    }
}
