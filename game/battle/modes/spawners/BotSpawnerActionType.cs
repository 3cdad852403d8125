/*
 * Selects the kind of event for a BotSpawnerAction, and so which of its references is exposed.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete;

public enum BotSpawnerActionType
{
    ByArenaLifecycle = 0,
    ByTrigger = 1,
    BySpawnerStart = 2,
    BySpawnerFinish = 3,
}
