namespace Vortane.Core.Services;

public interface IDamageReceiverState : IHealth
{
    float BodyRadius { get; }

    /// <summary>1 is neutral: 1.25 reduces damage by a quarter, 0 doubles it.</summary>
    float Defense { get; }

    bool IsInvincible { get; }
}
