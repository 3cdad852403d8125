/*
 * Adds a change's amount to the owner's stamina or subtracts it, on the server; the plain result
 * is written, and any limits are up to the state.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IStaminaService"/>
public sealed class StaminaService : NetComponent, IStaminaService
{
    public void Recover(IStaminaOwner staminaReceiver, IStaminaChange change)
    {
        if (CheckServer())
            staminaReceiver.State.Stamina += change.Stamina;
    }

    public void Lose(IStaminaOwner staminaOwner, IStaminaChange change)
    {
        if (CheckServer())
            staminaOwner.State.Stamina -= change.Stamina;
    }
}
