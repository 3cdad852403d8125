/*
 * Checks a clock that follows the device until a remote date arrives, then counts on from that
 * date by world time. TimeInitializer passes the date on, either at once or when Synced is raised.
 * One more test holds UTimeSpan to the precision of TimeSpan.
 */
namespace Vortane.Infrastructure.Tests;

public class TimeTests
{
    private static readonly DateTime Noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void RemoteDateRunsOnWhateverTheDeviceSays()
    {
        var device = Noon.AddYears(-9);
        using var world = new World(new WorldSettings { UtcNow = () => device });
        var time = new TimeService(world);
        Assert.Equal(device, time.UtcNow);
        // These 100 s pass before the remote date is set and must not be added to it. Only the
        // later 60.5 s count, and the device's jump of three days does not.
        world.Tick(100);
        time.SetRemoteDateTime(Noon);
        world.Tick(60.5f);
        device = device.AddDays(3);
        Assert.Equal(Noon.AddSeconds(60.5), time.UtcNow);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task RemoteDateCountsWheneverItComes(bool atOnce)
    {
        using var world = new World();
        var time = new TimeService(world);
        var remote = new Remote { UtcNow = atOnce ? Noon : null };
        await new TimeInitializer(time, remote).InitializeAsync();
        if (!atOnce)
        {
            Assert.Equal(world.Clock.UtcNow, time.UtcNow);
            remote.Sync(Noon);
        }

        Assert.Equal(Noon, time.UtcNow);
    }

    [Fact]
    public void SpansKeepEveryTick()
    {
        // 7 ticks are 700 ns, which a value kept in whole milliseconds would lose.
        UTimeSpan stored = TimeSpan.FromTicks(7);
        TimeSpan read = stored;
        Assert.Equal(7, read.Ticks);
    }

    private sealed class Remote : IRemoteTimeService
    {
        public event Action? Synced;

        public DateTime? UtcNow { get; set; }

        public Task InitializeAsync() => Task.CompletedTask;

        public void Sync(DateTime now)
        {
            // Set before the event, so that a listener reads the new date.
            UtcNow = now;
            Synced?.Invoke();
        }
    }
}
