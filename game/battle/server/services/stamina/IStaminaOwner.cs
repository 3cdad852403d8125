/*
 * Gives StaminaService the state whose stamina it changes.
 */
namespace Vortane.Core.Services;

public interface IStaminaOwner
{
    IHavingStaminaState State { get; }
}
