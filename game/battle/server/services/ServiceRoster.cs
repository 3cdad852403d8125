/*
 * Holds the service components of one scene object and hands them out as interfaces. The fields
 * are marked to be filled from the component's own object, so the services have to sit beside the
 * roster there. ServiceFeature reads the properties when it binds a battle, so the references have
 * to be set by then.
 */
namespace Vortane.Core.Services;

/// <summary>Gives access to the services on the same scene object.</summary>
public sealed class ServiceRoster : SceneComponent, IServiceRoster, INetworkIdentifiable
{
    /// <summary>
    /// The null! in these fields only quiets the compiler's null warnings. Until a field is filled
    /// it is null, and its property returns null without an error of its own.
    /// </summary>
    [Authored, Fill(From.Own)] private NetObject _identity = null!;
    [Authored, Fill(From.Own)] private HealingService _healingService = null!;
    [Authored, Fill(From.Own)] private DamageService _damageService = null!;
    [Authored, Fill(From.Own)] private InvincibleService _invincibleService = null!;
    [Authored, Fill(From.Own)] private CollectEnergyCapsuleService _collectEnergyCapsuleService = null!;
    [Authored, Fill(From.Own)] private StaminaService _staminaService = null!;
    [Authored, Fill(From.Own)] private ReceiveExpService _receiveExpService = null!;
    [Authored, Fill(From.Own)] private RespawnUnitService _respawnUnitService = null!;
    [Authored, Fill(From.Own)] private ReanimationService _reanimationService = null!;
    [Authored, Fill(From.Own)] private CaptureUnitService _captureUnitService = null!;
    [Authored, Fill(From.Own)] private BonusService _bonusService = null!;

    public NetObject Identity => _identity;
    /// <summary>
    /// Typed as interfaces, so callers do not depend on the component classes. A new service needs
    /// a field above, a property here and one in IServiceRoster.
    /// </summary>
    public IHealingService HealingService => _healingService;
    public IDamageService DamageService => _damageService;
    public IInvincibleService InvincibleService => _invincibleService;
    public ICollectEnergyCapsuleService CollectEnergyCapsuleService => _collectEnergyCapsuleService;
    public IStaminaService StaminaService => _staminaService;
    public IReceiveExpService ReceiveExpService => _receiveExpService;
    public IRespawnUnitService RespawnUnitService => _respawnUnitService;
    public IReanimationService ReanimationService => _reanimationService;
    public ICaptureUnitService CaptureUnitService => _captureUnitService;
    public IBonusService BonusService => _bonusService;
}
