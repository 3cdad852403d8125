/*
 * Switches the module's ObjectCatcher off for a given time and then on again.
 * StreakBonusServerModule starts BlockFor without awaiting it, and the block, the wait and the
 * unblock follow in that order.
 */
namespace Vortane.Core.Battle.Server.Objects.StreakBonus;

/// <summary>Prevents a bonus from being collected while it falls.</summary>
public sealed class StreakBonusBlocker : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ObjectCatcher? _catcher;

    private ILogger<StreakBonusBlocker> _logger = null!;

    /// <summary>
    /// Without an authored catcher, the first use searches from the module above, inactive objects
    /// included, and keeps the result.
    /// </summary>
    private ObjectCatcher Catcher => _catcher ??= GetAbove<StreakBonusServerModule>(inactive: true)?.GetBelow<ObjectCatcher>(inactive: true)
        ?? throw new InvalidOperationException($"{this} needs an {nameof(ObjectCatcher)} in its module.");

    [Inject]
    public void ComponentConstructor(ILogger<StreakBonusBlocker> logger) => _logger = logger;

    public async Task BlockFor(TimeSpan duration)
    {
        Block();
        _logger.LogInfo($"Wait {duration.TotalSeconds} sec");
        // The wait is bound to Lifetime: if it is cancelled, Unblock is not reached.
        await Wait.Seconds(duration.TotalSeconds, Lifetime);
        Unblock();
    }

    public void Block()
    {
        _logger.LogInfo("Block");
        Catcher.SceneObject.Active = false;
        // The server module goes through the catcher's objects when it is enabled, so those from
        // before the block are dropped.
        Catcher.LoseAllObjects();
    }

    /// <summary>Units that already stand there collect it at once.</summary>
    public void Unblock()
    {
        _logger.LogInfo("Unblock");
        Catcher.SceneObject.Active = true;
    }
}
