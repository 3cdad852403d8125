/*
 * Changes an owner's stamina; the method sets the direction, so Lose takes a positive amount.
 */
namespace Vortane.Core.Services;

/// <summary>Only for the server.</summary>
public interface IStaminaService
{
    void Recover(IStaminaOwner staminaReceiver, IStaminaChange change);
    void Lose(IStaminaOwner staminaOwner, IStaminaChange change);
}
