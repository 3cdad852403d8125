/*
 * Holds the flag that InvincibleService raises at once and lowers after the duration.
 */
namespace Vortane.Core.Services;

public interface IInvincibleState
{
    bool IsInvincible { get; set; }
}
