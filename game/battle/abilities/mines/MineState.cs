/*
 * Passes changes of the config and the host on to scene events, and fills the damage receiver's
 * contract with constants, since a mine has no health of its own.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IMineState"/>
public sealed class MineState : HostedObjectState<IMine, MineConfig>, IMineState, IDamageReceiverState
{
    [Authored] private SceneEvent _configChanged = new();
    [Authored] private SceneEvent _hostUnitIdChanged = new();

    /// <summary>
    /// The values below are constant, so there is nothing to report and subscribers are not stored.
    /// </summary>
    event IReadOnlyHealth.Changed? IReadOnlyHealth.HealthChanged { add { } remove { } }
    event IReadOnlyHealth.Changed? IReadOnlyHealth.MaxHealthChanged { add { } remove { } }

    public IMine Mine => Object;

    float IDamageReceiverState.BodyRadius => 0;
    float IDamageReceiverState.Defense => 0;
    bool IDamageReceiverState.IsInvincible => false;
    /// <summary>
    /// A written value is kept here only; readers of IReadOnlyHealth still get 0.
    /// </summary>
    float IHealth.Health { get; set; }
    float IReadOnlyHealth.Health => 0;
    float IReadOnlyHealth.MaxHealth => 0;
    /// <summary>
    /// Constant, not derived from Health: a mine with health 0 does not count as dead.
    /// </summary>
    bool IReadOnlyHealth.IsDead => false;
    bool IReadOnlyHealth.IsHealthFull => false;

    protected override void OnConfigChanged()
    {
        base.OnConfigChanged();
        _configChanged.Invoke();
    }

    protected override void OnHostUnitIdChanged()
    {
        base.OnHostUnitIdChanged();
        _hostUnitIdChanged.Invoke();
    }
}
