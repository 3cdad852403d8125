/*
 * Writes the identifier that IPlayerIdStorage reads; AuthServiceFacade implements both over one
 * record.
 */
namespace Vortane.Services.Auth;

public interface IPlayerIdStorageInternal
{
    Task SetPlayerId(string? id);
}
