namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The stamina of a unit, which dodges cost. It raises its events like <see cref="UnitHealthState"/>; only the server's
/// code writes it.
/// </summary>
public sealed class UnitStaminaState : NetComponent
{
    private readonly SyncVar<float> _maxStamina;
    private readonly SyncVar<float> _stamina;

    public UnitStaminaState()
    {
        _maxStamina = new(OnMaxStaminaChangedHook);
        _stamina = new(OnStaminaChangedHook);
    }

    public event Action? MaxStaminaChanged;
    public event Action? StaminaChanged;

    /// <summary>Stamina that is above a lowered maximum stays there until it is next set.</summary>
    public float MaxStamina
    {
        get => _maxStamina.Value;
        set
        {
            var old = _maxStamina.Value;
            _maxStamina.Value = value;
            if (!old.Near(value))
                MaxStaminaChanged?.Invoke();
        }
    }

    /// <summary>Kept between 0 and the maximum.</summary>
    public float Stamina
    {
        get => _stamina.Value;
        set
        {
            var old = _stamina.Value;
            value = value < 0 ? 0 : Math.Min(value, MaxStamina);
            _stamina.Value = value;
            if (!old.Near(value))
                StaminaChanged?.Invoke();
        }
    }

    public bool IsStaminaFull => MaxStamina <= Stamina;

    /// <summary>On the server: sets a new maximum and fills the stamina up.</summary>
    public void Init(float stamina)
    {
        if (!CheckServer())
            return;
        MaxStamina = stamina;
        Stamina = stamina;
    }

    private void OnMaxStaminaChangedHook(float oldValue, float newValue)
    {
        if (IsClientOnly && !oldValue.Near(newValue))
            MaxStaminaChanged?.Invoke();
    }

    private void OnStaminaChangedHook(float oldValue, float newValue)
    {
        if (IsClientOnly && !oldValue.Near(newValue))
            StaminaChanged?.Invoke();
    }
}
