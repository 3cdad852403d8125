namespace Vortane.Core.Services;

public interface IInvincibleService
{
    /// <summary>On the server. Of several calls the first to end ends the protection.</summary>
    void SetInvincible(IInvincible invincible, TimeSpan duration);
}
