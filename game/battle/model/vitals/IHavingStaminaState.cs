/*
 * Lets its user set the stamina but only read the maximum.
 */
namespace Vortane.Core.Battle.Shared.Stamina;

public interface IHavingStaminaState
{
    float Stamina { get; set; }
    float MaxStamina { get; }
    bool IsStaminaFull { get; }
}
