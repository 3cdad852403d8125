namespace Vortane.Core;

/// <summary>Gives the expected players the time to join.</summary>
public sealed class ServerPlayersAwaiter(PlayerCollectionDecorator players, World world)
{
    private int _minPlayersCount;

    /// <summary>The longest wait, in real time.</summary>
    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(45);

    /// <summary>
    /// The time only begins with the first player, and again if all have left: nobody knows when friends will join, and
    /// without any player, the battle would be lost before they come.
    /// </summary>
    public bool WaitsForFirst { get; set; }

    /// <summary>The number of players to wait for; with 0 it does not wait.</summary>
    public int MinPlayersCount
    {
        get => _minPlayersCount;
        set => _minPlayersCount = value >= 0
            ? value
            : throw new ArgumentOutOfRangeException(nameof(MinPlayersCount), "Value must be greater than zero");
    }

    /// <summary>Ends without an error, whether all came, the time is over or the wait was cancelled.</summary>
    public async Task WaitForPlayersAsync(CancellationToken cancellationToken)
    {
        var clock = world.Clock;
        var end = clock.RealNow + Timeout.TotalSeconds;
        while (players.Count < MinPlayersCount && clock.RealNow < end)
        {
            if (await Wait.NextFrame(cancellationToken).OrCancelled())
                return;
            if (WaitsForFirst && players.Count == 0)
                end = clock.RealNow + Timeout.TotalSeconds;
        }
    }
}
