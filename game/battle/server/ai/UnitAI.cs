namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Plays a unit that no player steers, through the same input that a player has.</summary>
public sealed class UnitAI(UnitNetwork unit, IDamageService damageService, UnitAIGroupVision unitAIGroupVision, IPositionProvider homePositionProvider) : IDisposable
{
    private readonly UnitNetwork _unit = unit;
    private readonly IDamageService _damageService = damageService;
    private readonly UnitAIGroupVision _unitAIGroupVision = unitAIGroupVision;
    private IPositionProvider _homePositionProvider = homePositionProvider;

    /// <summary>Once each fixed step while the unit lives.</summary>
    public void Update(float deltaTime) { }

    public void SetHomePositionProvider(IPositionProvider positionProvider) => _homePositionProvider = positionProvider;

    public void Dispose() { }
}
