namespace Vortane.Core.Battle;

/// <summary>Units are identified by their configs.</summary>
public interface IReadOnlyKillUnitsTaskState : IReadOnlyActivityTaskState<KillUnitsActivityConfig>
{
    /// <summary>With the identifier of a listed config that has been finished.</summary>
    SceneEvent<string> UnitKilled { get; }

    bool AreTargetUnitsKilled { get; }

    bool IsUnitTarget(string unitId);

    bool IsUnitKilled(string unitId);
}
