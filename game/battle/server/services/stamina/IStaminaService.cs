namespace Vortane.Core.Services;

/// <summary>Both operations are the server's.</summary>
public interface IStaminaService
{
    void Recover(IStaminaOwner staminaReceiver, IStaminaChange change);
    void Lose(IStaminaOwner staminaOwner, IStaminaChange change);
}
