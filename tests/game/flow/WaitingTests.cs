/*
 * Checks two waits on a bare World: how long a server waits for its players, and when a
 * TimedContainer expires. Both tests enter the World first and then move it on by Tick, so minutes
 * pass without anyone waiting for them.
 */
namespace Vortane.Tests;

public sealed class WaitingTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("nobody is expected", 0, null, 0)]
    [InlineData("nobody comes", 2, null, 45)]
    [InlineData("the battle is left", 2, 3.0, 3)]
    public void ServerWaitsForItsPlayers(string why, int expected, double? cancelledAfter, double seconds)
    {
        using var entered = _world.Enter();
        using var cancellation = new CancellationTokenSource();
        // Real time counts, whatever the speed of the game's clock.
        _world.Clock.Scale = 0;
        var awaiter = new ServerPlayersAwaiter(new PlayerCollectionDecorator(new UnitNetIdCollection()), _world) { MinPlayersCount = expected };
        var wait = awaiter.WaitForPlayersAsync(cancellation.Token);
        // The limit of 60 seconds ends the loop if the wait never does; the check for completion
        // then fails.
        while (!wait.IsCompleted && _world.Clock.RealNow < 60)
        {
            // Without a time to cancel, the comparison with null is false and nothing is
            // cancelled.
            if (_world.Clock.RealNow >= cancelledAfter)
                cancellation.Cancel();
            _world.Tick(0.1f);
        }

        // Cancelling must end the wait normally: a task in the cancelled state would not count as
        // completed successfully.
        Assert.True(wait.IsCompletedSuccessfully);
        // The tolerance leaves room for steps of 0.1 seconds.
        Assert.True(Math.Abs(_world.Clock.RealNow - seconds) < 0.25, $"{why}: {_world.Clock.RealNow}");
        Assert.Throws<ArgumentOutOfRangeException>(() => awaiter.MinPlayersCount = -1);
    }

    [Fact]
    public void BattleCanBeComeBackToForTenMinutesAndMore()
    {
        using var entered = _world.Enter();
        var slot = new TimedContainer<string>("harbour", TimeSpan.FromSeconds(600));
        _world.Tick(599);
        Assert.False(slot.IsExpired);
        _world.Tick(1);
        Assert.True(slot.IsExpired);
        slot.Prolong(TimeSpan.FromSeconds(60));
        Assert.Equal((false, 60), (slot.IsExpired, Math.Round(slot.TimeLeft.TotalSeconds)));
        _world.Tick(61);
        // The time left goes on below zero: 60 seconds less 61 gives -1.
        Assert.True(slot.TimeLeft < TimeSpan.Zero);
    }
}
