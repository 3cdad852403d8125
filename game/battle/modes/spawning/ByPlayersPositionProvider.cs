/*
 * Averages the positions in the shared player collection anew at each read, so the result follows
 * the players.
 */
namespace Vortane.Core.Features.Position;

/// <summary>The centre of all players, living or dead, on the ground.</summary>
public sealed class ByPlayersPositionProvider : IPositionProvider
{
    private readonly PlayerCollectionDecorator _players;

    public ByPlayersPositionProvider(PlayerCollectionDecorator players)
    {
        ArgumentNullException.ThrowIfNull(players);
        _players = players;
    }

    public Vector3 Position
    {
        get
        {
            var sum = Vector3.Zero;
            foreach (var player in _players)
                sum += player.Position;
            // The sum's height is dropped before dividing, and an empty collection gives the
            // origin instead of a division by zero.
            return _players.Count > 0 ? sum with { Y = 0 } / _players.Count : Vector3.Zero;
        }
    }
}
