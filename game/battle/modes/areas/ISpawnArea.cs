/*
 * Lets callers get a spawn point without knowing how it is chosen or made.
 */
namespace Vortane.Core.Features.Spawn.Common;

public interface ISpawnArea
{
    ISpawnPoint GetSpawnPoint();
}
