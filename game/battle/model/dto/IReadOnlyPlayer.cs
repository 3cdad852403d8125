/*
 * Gives read access to a player's identity, as PlayerDto implements it.
 */
namespace Vortane.Core;

public interface IReadOnlyPlayer
{
    string Id { get; }
    string Name { get; }
    string? AvatarId { get; }
}
