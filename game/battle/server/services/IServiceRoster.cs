/*
 * Groups the services that act on units, so that code holding the roster reaches each one as an
 * interface; ServiceFeature takes them from here and binds each one separately as well.
 */
namespace Vortane.Core.Services;

/// <summary>The services through which everything in a battle changes a unit.</summary>
public interface IServiceRoster
{
    IHealingService HealingService { get; }
    IDamageService DamageService { get; }
    IInvincibleService InvincibleService { get; }
    ICollectEnergyCapsuleService CollectEnergyCapsuleService { get; }
    IStaminaService StaminaService { get; }
    IReceiveExpService ReceiveExpService { get; }
    IRespawnUnitService RespawnUnitService { get; }
    IReanimationService ReanimationService { get; }
    ICaptureUnitService CaptureUnitService { get; }
    IBonusService BonusService { get; }
}
