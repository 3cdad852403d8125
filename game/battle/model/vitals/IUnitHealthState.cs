/*
 * Lets code read and set health and its maximum; its events pass the old value and the new one.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public interface IUnitHealthState
{
    delegate void ValueChanged(float oldValue, float newValue);

    event ValueChanged? MaxHealthChanged;
    event ValueChanged? HealthChanged;

    float MaxHealth { get; set; }
    float Health { get; set; }
    bool IsHealthFull { get; }
    bool IsDead { get; }
}
