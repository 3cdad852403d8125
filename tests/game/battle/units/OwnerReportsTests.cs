/*
 * Feeds the judge of movement reports with positions and elapsed time, and checks its verdicts of
 * right, late or wrong. Step tells it where the server has the hero and how much time has passed,
 * and Judge then weighs a reported position. Begin sets a starting point, while Await names the
 * target of a teleport that the owner has yet to follow. A ground must exist and its world be
 * entered while reports are judged.
 */
namespace Vortane.Tests;

/// <summary>What a player's own machine may say about where his hero is.</summary>
public sealed class OwnerReportsTests
{
    private const float Speed = 6;
    private const float Step = 0.03f;

    [Theory]
    [InlineData("as fast as he walks", 1, 1, true)]
    [InlineData("twice as fast", 2, 1, false)]
    [InlineData("a little too fast, by many small reports", 1.2f, 1, false)]
    [InlineData("held up for half a second, then all at once", 1, 17, true)]
    [InlineData("held up for five seconds", 1, 170, false)]
    public void FourSecondsOfWalking(string why, float times, int together, bool isBelieved)
    {
        using var ground = new Ground();
        var reports = new OwnerReports();
        reports.Begin(Vector3.Zero);
        var (server, client) = (Vector3.Zero, Vector3.Zero);
        var verdicts = new List<ReportVerdict>();
        // An honest step is 6 * 0.03 = 0.18 metres. At 1.2 times the speed each report is only
        // 0.036 metres too far, but 340 of them add up to about 12. Since 340 is divisible by 17
        // and 170, no distance is left unreported at the end.
        for (var step = 1; step <= 340; step++)
        {
            reports.Step(server, Speed, Step);
            client.X += Speed * times * Step;
            if (step % together == 0)
            {
                verdicts.Add(reports.Judge(client));
                // The server follows the report whatever the verdict, so the next one is measured
                // from there.
                server = client;
            }
        }

        Assert.True(isBelieved == verdicts.TrueForAll(verdict => verdict == ReportVerdict.Right), why);
    }

    [Fact]
    public void WhatHasNotHeardOfATeleportIsLate()
    {
        using var ground = new Ground();
        var reports = new OwnerReports();
        reports.Await(new(20, 0, 0));
        Assert.Equal(ReportVerdict.Late, reports.Judge(new(0.2f, 0, 0)));
        // Arriving within 0.2 metres of the target ends the wait, so the old place, late a moment
        // ago, is wrong from here on.
        Assert.Equal(ReportVerdict.Right, reports.Judge(new(20.2f, 0, 0)));
        Assert.Equal(ReportVerdict.Wrong, reports.Judge(new(0.2f, 0, 0)));
    }

    /// <summary>He may have run on through a long frame, or never heard. Either way he has to be told again.</summary>
    [Fact]
    public void WhoDoesNotFollowATeleportIsNotWaitedForForever()
    {
        using var ground = new Ground();
        var reports = new OwnerReports();
        reports.Await(new(20, 0, 0));
        reports.Step(new(20, 0, 0), Speed, 1);
        Assert.Equal(ReportVerdict.Late, reports.Judge(new(23, 0, 0)));
        // After one second the report still counts as late, after two the patience is used up.
        reports.Step(new(20, 0, 0), Speed, 1);
        Assert.Equal(ReportVerdict.Wrong, reports.Judge(new(23, 0, 0)));
    }

    [Fact]
    public void NobodyStandsWhereThereIsNoGround()
    {
        using var ground = new Ground();
        var reports = new OwnerReports();
        // The start lies just inside the edge at 100, the report beyond it.
        reports.Begin(new(0, 0, 99));
        Assert.Equal(ReportVerdict.Wrong, reports.Judge(new(0, 0, 103)));
    }

    /// <summary>A plain of 100 metres each way.</summary>
    private sealed class Ground : IDisposable
    {
        private readonly World _world = new(new WorldSettings());
        private readonly IDisposable _inside;

        public Ground()
        {
            // OwnerReports is handed no world, so the ground has to be in the entered one.
            _inside = _world.Enter();
            var floor = new SceneObject(_world, "floor").Add<BoxCollider>();
            floor.Size = new(200, 1, 200);
            // Half its thickness of 1 below zero, so that the top of the floor is at height 0.
            floor.Transform.Position = new(0, -0.5f, 0);
            new SceneObject(_world, "walkable").Add<WalkableGround>().Size = new(200, 4, 200);
        }

        public void Dispose()
        {
            _inside.Dispose();
            _world.Dispose();
        }
    }
}
