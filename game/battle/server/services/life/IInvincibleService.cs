namespace Vortane.Core.Services;

public interface IInvincibleService
{
    /// <summary>On the server. After several calls, the protection ends as soon as one of the durations is over.</summary>
    void SetInvincible(IInvincible invincible, TimeSpan duration);
}
