namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets units regain health, after a pause behind each hit.</summary>
public sealed class HpAutoRecoverySystem(IDamageService damageService, IReanimationService reanimationService, IHealingService healingService) : IDisposable
{
    private readonly IDamageService _damageService = damageService;
    private readonly IReanimationService _reanimationService = reanimationService;
    private readonly IHealingService _healingService = healingService;

    public void Dispose() { }
}
