/*
 * Builds a status effect from its config and the unit that causes it, taking the end time,
 * position and yaw at the moment of the call.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Makes status effects that begin now.</summary>
public sealed class UnitEffectStateFactory(SimulationTime simulationTime)
{
    /// <param name="identity">The unit that causes it.</param>
    public UnitEffectState Create(UnitEffectConfig effectConfig, NetObject identity) => new()
    {
        Config = effectConfig,
        Target = DetectTarget(effectConfig, identity),
        EndTime = CalcEndTime(effectConfig),
        Position = identity.Transform.Position,
        RotationY = identity.Transform.EulerAngles.Y,
    };

    /// <summary>
    /// Aggro points at its cause whatever the config's Target says, because the affected unit has
    /// to know whom to attack.
    /// </summary>
    public NetObject? DetectTarget(UnitEffectConfig effectConfig, NetObject identity) =>
        effectConfig.Type == UnitEffectTypes.Aggro || effectConfig.Target == UnitEffectTarget.Self ? identity : null;

    /// <summary>
    /// At battle time 12, a duration of 3 gives 15.
    /// </summary>
    public float CalcEndTime(UnitEffectConfig effectConfig) => simulationTime.Time + effectConfig.Duration;
}
