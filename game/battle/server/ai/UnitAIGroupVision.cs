namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What the AI units of one side know together about where everybody is.</summary>
public sealed class UnitAIGroupVision(
    IReadOnlyObjectCollection<Collider, UnitNetwork> unitColliderCollection,
    IReadOnlyObjectCollection<uint, IAimTarget> aimTargetsIdCollection,
    IDamageService damageService) : IDisposable
{
    private readonly IReadOnlyObjectCollection<Collider, UnitNetwork> _unitColliderCollection = unitColliderCollection;
    private readonly IReadOnlyObjectCollection<uint, IAimTarget> _aimTargetsIdCollection = aimTargetsIdCollection;
    private readonly IDamageService _damageService = damageService;

    /// <summary>Friends and foes, dead ones too.</summary>
    public IEnumerable<UnitNetwork> GetVisibleUnits(UnitNetwork unit) => [];

    public void Dispose() { }
}
