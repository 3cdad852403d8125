/*
 * Carries the amount that StaminaService adds or subtracts, depending on the method called.
 */
namespace Vortane.Core.Services;

public interface IStaminaChange
{
    float Stamina { get; }
}
