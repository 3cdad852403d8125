namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Lets the status effects in a unit's list act, and takes them out when their time is over.</summary>
public sealed class UnitEffectsController(
    UnitNetwork unitNetwork,
    IDamageService damageService,
    SimulationTime time,
    IReadOnlyObjectCollection<uint, IAimTarget> aimTargets,
    UnitEffectStateFactory effectStateFactory,
    UnitEffectModelFactory unitEffectModelFactory) : IDisposable
{
    private readonly UnitNetwork _unitNetwork = unitNetwork;
    private readonly IDamageService _damageService = damageService;
    private readonly SimulationTime _time = time;
    private readonly IReadOnlyObjectCollection<uint, IAimTarget> _aimTargets = aimTargets;
    private readonly UnitEffectStateFactory _effectStateFactory = effectStateFactory;
    private readonly UnitEffectModelFactory _unitEffectModelFactory = unitEffectModelFactory;

    /// <summary>Puts an effect on those whom its config names.</summary>
    /// <param name="target">For configs that mean whoever was hit.</param>
    public void Execute(UnitNetwork sourceUnit, UnitEffectConfig effectConfig, IUnitEffectReceiver? target) { }

    public void Dispose() { }
}
