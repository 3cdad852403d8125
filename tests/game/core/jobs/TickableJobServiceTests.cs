/*
 * Checks a service that runs registered jobs while the world ticks, each at its own interval. The
 * constructor enters the world and creates the service on it, and Dispose leaves the world before
 * disposing it. Jobs count their runs in _runs, and warnings and failures are read from the
 * world's log.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class TickableJobServiceTests : IDisposable
{
    private readonly World _world = new();
    private readonly World.Entered _entered;
    private readonly TickableJobService _service;
    private int _runs;

    public TickableJobServiceTests()
    {
        _entered = _world.Enter();
        _service = new TickableJobService(_world);
    }

    public void Dispose()
    {
        _entered.Dispose();
        _world.Dispose();
    }

    /// <summary>
    /// An interval counts from the last run: with 0.15 and frames of 0.1 the job runs in passes 1,
    /// 3 and 5. A fixed grid would give a fourth run. At 0.01 missed runs aren't made up for. With
    /// the clock at 0 only the first run comes, unless the interval is 0.
    /// </summary>
    [Theory]
    [InlineData("at once, then every interval", 0.15f, 1, 3)]
    [InlineData("once a pass when the interval is shorter than a frame", 0.01f, 1, 6)]
    [InlineData("once when game time stands", 0.25f, 0, 1)]
    [InlineData("every pass without interval, even then", 0, 0, 6)]
    public void RunsInSixTenthsOfASecond(string why, float interval, float scale, int expected)
    {
        _world.Clock.Scale = scale;
        _service.RegisterJob(new TickableJob(interval, () => _runs++));
        _world.RunTicks(6, 0.1f);
        Assert.True(expected == _runs, $"{why}: {_runs}");
    }

    [Fact]
    public void FailingJobIsLoggedAndTheOthersRun()
    {
        _service.RegisterJob(new TickableJob(0, () => throw new InvalidOperationException("broken")));
        _service.RegisterJob(new TickableJob(0, () => _runs++));
        _world.RunTicks(2, 0.1f);
        // The failing job was registered first, so its exception must not end the pass.
        Assert.Equal(2, _runs);
        Assert.Contains(Lines, line => line.Contains("An exception occured when trying to run job 'TickableJob'"));
        Assert.Contains(Lines, line => line.Contains("broken"));
    }

    [Fact]
    public void JobThatLeavesAndComesBackWithinOneFrameBeginsAnew()
    {
        var job = new TickableJob(10, () => _runs++);
        _service.RegisterJob(job);
        _world.RunTicks(2, 0.1f);
        _service.UnregisterJob(job);
        _service.RegisterJob(job);
        _world.RunTicks(2, 0.1f);
        // The interval of 10 seconds is far from over, so the second run comes from the new
        // registration alone.
        Assert.Equal(2, _runs);
        Assert.Empty(Lines);
    }

    [Fact]
    public void NeedlessCallsOnlyWarn()
    {
        var job = new TickableJob(0, () => _runs++);
        _service.RegisterJob(job);
        _service.RegisterJob(job);
        _service.UnregisterJob(job);
        _service.UnregisterJob(job);
        _world.RunTicks(1, 0.1f);
        // The tick has completed the removal, so the same call now gets "not registered" instead
        // of "already removed".
        _service.UnregisterJob(job);
        Assert.Equal(0, _runs);
        // Cuts each line after the quote that closes the job's name, leaving only the reason.
        Assert.Equal(["already registered", "already removed", "not registered"], Lines.Select(line => line[(line.IndexOf("' ") + 2)..]));
    }

    [Fact]
    public void JobsMayComeAndGoWhileOthersRun()
    {
        var late = new TickableJob(0, () => _runs++);
        var isFirst = true;
        _service.RegisterJob(new TickableJob(0, () =>
        {
            if (isFirst)
                _service.RegisterJob(late);
            else
                _service.UnregisterJob(late);
            isFirst = false;
        }));
        _world.RunTicks(1, 0.1f);
        // A job registered during a pass has to wait for the next one.
        Assert.Equal(0, _runs);
        _world.RunTicks(1, 0.1f);
        // The first job removes late before its turn in the second pass, yet late still runs once:
        // a removal during a pass takes effect after it.
        Assert.Equal(1, _runs);
        _service.Dispose();
        _world.RunTicks(2, 0.1f);
        Assert.Equal(1, _runs);
    }

    private IReadOnlyList<string> Lines => _world.Log.Lines;
}
