namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A unit's health. On the server the setters raise the events, on clients the arriving value does: so each process
/// sees each change once.
/// </summary>
public sealed class UnitHealthState : NetComponent, IUnitHealthState
{
    private readonly SyncVar<float> _maxHealth;
    private readonly SyncVar<float> _health;
    private readonly SyncVar<float> _phasesMaxHealth = new();

    // Never written; it keeps its place on the wire.
    private readonly SyncVar<float> _phasesHealth;

    public UnitHealthState()
    {
        _maxHealth = new(OnMaxHealthChangedHook);
        _health = new(OnHealthChangedHook);
        _phasesHealth = new(OnHealthChangedHook);
    }

    public event IUnitHealthState.ValueChanged? MaxHealthChanged;
    public event IUnitHealthState.ValueChanged? HealthChanged;

    /// <summary>Written by the server. Health that is above a lowered maximum stays there until it is next set.</summary>
    public float MaxHealth
    {
        get => _maxHealth.Value;
        set
        {
            if (CheckServer())
                SetMaxHealth(value);
        }
    }

    /// <summary>Written by the server, and kept between 0 and the maximum.</summary>
    public float Health
    {
        get => _health.Value;
        set
        {
            if (CheckServer())
                SetHealth(value);
        }
    }

    /// <summary>Of a boss: the health of all phases together. Written by the server.</summary>
    public float PhasesMaxHealth
    {
        get => _phasesMaxHealth.Value;
        set
        {
            if (CheckServer())
                _phasesMaxHealth.Value = value;
        }
    }

    public bool IsHealthFull => MaxHealth <= Health;

    public bool IsDead => Health < 0 || Health.Near(0);

    /// <summary>On the server: sets a new maximum and fills the health up.</summary>
    public void Init(float maxHealth)
    {
        if (!CheckServer())
            return;
        MaxHealth = maxHealth;
        Health = maxHealth;
    }

    /// <summary>On the server: multiplies the maximum and the health by the factor.</summary>
    public void Stretch(float factor)
    {
        if (!CheckServer())
            return;
        var health = Health * factor;
        MaxHealth *= factor;
        Health = health;
    }

    private void SetMaxHealth(float value)
    {
        var old = _maxHealth.Value;
        _maxHealth.Value = value;
        if (value - old != 0)
            MaxHealthChanged?.Invoke(old, value);
    }

    private void SetHealth(float value)
    {
        var old = _health.Value;
        value = value < 0 ? 0 : Math.Min(value, MaxHealth);
        _health.Value = value;
        if (value - old != 0)
            HealthChanged?.Invoke(old, value);
    }

    private void OnMaxHealthChangedHook(float oldValue, float newValue)
    {
        if (IsClientOnly && newValue - oldValue != 0)
            MaxHealthChanged?.Invoke(oldValue, newValue);
    }

    private void OnHealthChangedHook(float oldValue, float newValue)
    {
        if (IsClientOnly && newValue - oldValue != 0)
            HealthChanged?.Invoke(oldValue, newValue);
    }
}
