namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets the stamina of units grow back.</summary>
public sealed class StaminaAutoRecoverySystem(IStaminaService staminaService, IReadOnlyObjectCollection<uint, UnitNetwork> units) : IDisposable
{
    private readonly IStaminaService _staminaService = staminaService;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _units = units;

    public void Dispose() { }
}
