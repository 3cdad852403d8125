namespace Vortane.Core.Battle.Shared;

/// <summary>
/// The state of something that can be shot down. Health is written by the server, and each process raises one event for
/// each change.
/// </summary>
public abstract class StandingObjectState<TObject> : BattleObjectState<TObject>, IDamageReceiverState where TObject : class
{
    private readonly SyncVar<float> _health;

    [Authored] private SceneEvent _died = new();
    [Authored] private SceneEvent<float> _healthChanged = new();

    protected StandingObjectState() => _health = new(OnHealthChanged);

    public event Action? Died;
    public event IReadOnlyHealth.Changed? HealthChanged;

    event IReadOnlyHealth.Changed? IReadOnlyHealth.MaxHealthChanged { add { } remove { } }

    public float Health
    {
        get => _health.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_health, value, OnHealthChanged);
        }
    }

    public abstract float MaxHealth { get; }

    public bool IsDead => IsDeadWith(Health);

    public virtual bool IsHealthFull => Health.Near(MaxHealth);

    /// <summary>It takes double damage.</summary>
    float IDamageReceiverState.Defense => 0;

    float IDamageReceiverState.BodyRadius => 0;
    bool IDamageReceiverState.IsInvincible => false;

    /// <summary>Called when it is used again.</summary>
    protected virtual void OnRevived()
    {
    }

    private static bool IsDeadWith(float health) => health < 0 || health.Near(0);

    private void OnHealthChanged(float oldValue, float newValue)
    {
        if (newValue.Near(oldValue))
            return;
        HealthChanged?.Invoke(newValue - oldValue);
        _healthChanged.Invoke(newValue - oldValue);
        if (!IsDeadWith(oldValue) && IsDeadWith(newValue))
        {
            Died?.Invoke();
            _died.Invoke();
        }
        else if (IsDeadWith(oldValue) && !IsDeadWith(newValue))
        {
            OnRevived();
        }
    }
}
