/*
 * Lets InvincibleService reach the flag that it sets and later clears.
 */
namespace Vortane.Core.Services;

public interface IInvincible
{
    IInvincibleState State { get; }
}
