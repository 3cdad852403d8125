/*
 * Goes through PostEffects when RunServerLogicComponent ends a run by itself, and adds to the unit
 * each effect that it can receive. That component fills the list from its RunConfig when it is
 * created.
 */
namespace Vortane.Core.Battle.Impact;

/// <summary>Gives a unit its own effects after a run, such as being out of breath.</summary>
public sealed class PostEffectsComponent : SceneComponent
{
    private readonly ILogger<PostEffectsComponent> _logger = LoggerFactory.CreateLogger<PostEffectsComponent>();
    private UnitEffectStateFactory _effectStateFactory = null!;

    public UnitEffectConfig[] PostEffects { get; set; } = [];

    [Inject]
    public void ComponentConstructor(UnitEffectStateFactory effectStateFactory) => _effectStateFactory = effectStateFactory;

    public void ApplyEffects(UnitNetwork unit)
    {
        foreach (var effect in PostEffects)
        {
            // A refused effect is skipped, and the ones after it are still tried.
            if (!unit.CanReceiveUnitEffect(effect))
                continue;
            unit.ServerAddUnitEffect(_effectStateFactory.Create(effect, unit.Identity));
            _logger.LogInfo($"Applied {effect.Id} to unit {unit.NetId}");
        }
    }
}
