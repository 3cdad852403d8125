/*
 * Lets code watch health without setting it; its events pass one difference, not two values.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public interface IReadOnlyHealth
{
    delegate void Changed(float diff);

    event Changed? HealthChanged;
    event Changed? MaxHealthChanged;

    float Health { get; }
    float MaxHealth { get; }
    bool IsDead { get; }
    bool IsHealthFull { get; }
}
