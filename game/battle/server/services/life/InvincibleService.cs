/*
 * Raises a unit's invincible flag on the server and lowers it with a delayed call.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IInvincibleService"/>
public sealed class InvincibleService : NetComponent, IInvincibleService
{
    public void SetInvincible(IInvincible invincible, TimeSpan duration)
    {
        if (!CheckServer() || duration <= TimeSpan.Zero || !invincible.Exists())
            return;
        invincible.State.IsInvincible = true;
        // The delays run independently: 5 seconds requested at 0 and again at 3 end at 5, not at
        // 8.
        this.After((float)duration.TotalSeconds, () =>
        {
            if (invincible.Exists())
                invincible.State.IsInvincible = false;
        });
    }
}
