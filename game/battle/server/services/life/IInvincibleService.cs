namespace Vortane.Core.Services;

public interface IInvincibleService
{
    /// <summary>On the server. After several calls, the protection ends with the shortest duration.</summary>
    void SetInvincible(IInvincible invincible, TimeSpan duration);
}
