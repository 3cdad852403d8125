/*
 * Checks how OwnerReports judges positions that a client claims: Right, Late or Wrong. A test
 * first builds a Ground, whose world stays entered until the test ends, and then an OwnerReports
 * with a starting place. Step tells it where the server has the unit and how much time has passed,
 * Await announces a place that the client has to reach, and Judge compares the server's place with
 * the reported one. HasFallen is tested separately and also hands out a place to put the hero back
 * on.
 */
namespace Vortane.Tests;

/// <summary>The limits for the positions that a player's own machine reports for its hero.</summary>
public sealed class OwnerReportsTests
{
    private const float Speed = 6;
    private const float Step = 0.03f;

    /// <summary>
    /// "together" is the number of steps from one report to the next: 17 steps are 0.51 s, 50 are
    /// 1.5 s and 170 are 5.1 s. At normal speed the last makes a leap of 30.6 m, which is refused
    /// although the average speed is right.
    /// </summary>
    [Theory]
    [InlineData("as fast as he walks", 1, 1, true)]
    [InlineData("twice as fast", 2, 1, false)]
    [InlineData("a little too fast, by many small reports", 1.2f, 1, false)]
    [InlineData("twice as fast, and always in the air, where the server lets him fall", 2, 1, false, 0.4f)]
    [InlineData("held up for half a second, then all at once", 1, 17, true)]
    [InlineData("held up for a second and a half", 1, 50, true)]
    [InlineData("held up for a second and a half, and twice as fast", 2, 50, false)]
    [InlineData("held up for five seconds", 1, 170, false)]
    public void TenSecondsOfWalking(string why, float times, int together, bool isBelieved, float height = 0)
    {
        using var ground = new Ground();
        // The ground is long enough for the fastest.
        var (server, client) = (new Vector3(-90, 0, 0), new Vector3(-90, height, 0));
        var reports = new OwnerReports(server);
        var verdicts = new List<ReportVerdict>();
        // 340 steps of 0.03 s are 10.2 s. At double speed the client covers 122.4 m, from -90 to
        // 32.4, and stays on the ground.
        for (var step = 1; step <= 340; step++)
        {
            // The fourth argument is the time since the last report. It is back at 0 in the step
            // that brings one, and is 0 throughout when "together" is 1.
            reports.Step(server, Speed, false, step % together * Step, Step);
            client.X += Speed * times * Step;
            if (step % together == 0)
            {
                verdicts.Add(reports.Judge(server, client));
                // The server takes over the reported place whatever the verdict, so one refusal
                // does not spoil the later ones. Y goes back to 0, which is the fall in the case
                // that is always in the air.
                server = client with { Y = 0 };
            }
        }

        // A single verdict other than Right is enough for a walk to count as not believed.
        Assert.True(isBelieved == verdicts.TrueForAll(verdict => verdict == ReportVerdict.Right), why);
    }

    [Fact]
    public void WhatHasNotHeardOfATeleportIsLate()
    {
        using var ground = new Ground();
        var reports = new OwnerReports(Vector3.Zero);
        // While the new place is awaited, a report from near the old one is only Late. The report
        // at 20.2 ends the wait, so the same old position is Wrong afterwards.
        reports.Await(new(20, 0, 0));
        Assert.Equal(ReportVerdict.Late, reports.Judge(new(20, 0, 0), new(0.2f, 0, 0)));
        Assert.Equal(ReportVerdict.Right, reports.Judge(new(20, 0, 0), new(20.2f, 0, 0)));
        Assert.Equal(ReportVerdict.Wrong, reports.Judge(new(20.2f, 0, 0), new(0.2f, 0, 0)));
    }

    /// <summary>The client may have moved on during a long frame, or never got the message. Either way it has to be told again.</summary>
    [Fact]
    public void WhoDoesNotFollowATeleportIsNotWaitedForForever()
    {
        using var ground = new Ground();
        var reports = new OwnerReports(Vector3.Zero);
        reports.Await(new(20, 0, 0));
        // The reported place is 3 m from the awaited one, too far to count as arrival. After one
        // second it is still Late, after two it is Wrong, so the patience ends in between.
        reports.Step(new(20, 0, 0), Speed, false, 0, 1);
        Assert.Equal(ReportVerdict.Late, reports.Judge(new(20, 0, 0), new(23, 0, 0)));
        reports.Step(new(20, 0, 0), Speed, false, 0, 1);
        Assert.Equal(ReportVerdict.Wrong, reports.Judge(new(20, 0, 0), new(23, 0, 0)));
    }

    /// <summary>
    /// The floor ends at z = 100 with its top at y = 0, and the wall fills z from 100.1 to 100.3. A
    /// depth of 0.3 m is tolerated, 1.9 m up or down is not.
    /// </summary>
    [Theory]
    [InlineData("beside the ground", 0, 103, false)]
    [InlineData("a little below it", -0.3f, 99, true)]
    [InlineData("so deep that no shot reaches him", -1.9f, 99, false)]
    [InlineData("so high that no blow reaches him", 1.9f, 99, false)]
    [InlineData("behind the wall at its edge", 0, 101, false)]
    public void HeMayStand(string where, float y, float z, bool isBelieved)
    {
        using var ground = new Ground();
        var reports = new OwnerReports(new(0, 0, 99));
        Assert.True(isBelieved == (reports.Judge(new(0, 0, 99), new(0, y, z)) == ReportVerdict.Right), where);
    }

    /// <summary>A hero that has walked through a wall into the water.</summary>
    [Theory]
    [InlineData("on the ground", 0, 99, false)]
    [InlineData("in the air", 1.5f, 99, false)]
    [InlineData("beside the ground", -0.6f, 101, true)]
    [InlineData("far from it", -3, 103, true)]
    public void HeFalls(string where, float y, float z, bool hasFallen)
    {
        using var ground = new Ground();
        var reports = new OwnerReports(new(0, 0, 99));
        // The footing is compared in both outcomes: it is the starting place even when the hero
        // has not fallen.
        Assert.True(hasFallen == reports.HasFallen(new(0, y, z), out var footing) && footing == new Vector3(0, 0, 99), where);
    }

    /// <summary>The hero fell while the AI steered it.</summary>
    [Fact]
    public void WhoTakesOverAFallingHeroGetsItBackOnTheGround()
    {
        using var ground = new Ground();
        var reports = new OwnerReports(new(0, -20, 120));
        Assert.True(reports.HasFallen(new(0, -20.3f, 120), out var footing));
        // The starting place has no ground under it, so it cannot serve as footing. The result has
        // to lie at the near edge of the floor, with z between 99 and 100.
        Assert.InRange(Vector3.Distance(footing, new(0, 0, 99.5f)), 0, 0.5f);
    }

    /// <param name="walked">Metres by which the server moves the unit between two reports, too.</param>
    /// <param name="pushed">Metres by which the server pushes the unit aside, after each report that it believes.</param>
    [Theory]
    [InlineData("by leaps: being put back after one that is too long must not add to the allowance for the next", 50, 4.7f)]
    [InlineData("by leaps, while the server lets him walk, too", 50, 4.7f, Speed * Step)]
    [InlineData("inside a wall, out of which the server pushes him", Speed * 1.6f * Step, Speed * 1.6f * Step, 0, -0.4f)]
    public void NobodyGetsAhead(string how, float everyThird, float others, float walked = 0, float pushed = 0)
    {
        using var ground = new Ground();
        var reports = new OwnerReports(Vector3.Zero);
        var place = Vector3.Zero;
        for (var i = 0; i < 300; i++)
        {
            // The time since the last report is 0, as a report comes in each step. The allowance
            // can therefore grow only by the step itself.
            reports.Step(place, Speed, false, 0, Step);
            place.X += walked;
            // Every third report, beginning with the first, uses the long leap. In the wall case
            // both leaps are 0.288 m, 1.6 times the 0.18 m that a step allows at full speed.
            var reported = new Vector3(place.X + (i % 3 == 0 ? everyThird : others), 0, 0);
            if (reports.Judge(place, reported) == ReportVerdict.Right)
                place = reported with { Z = pushed };
            else
                reports.Await(place);
            // The client reports that it has followed.
            reports.Judge(place, place);
        }

        // 300 steps are 9 s, so the limit is 9 * 7 + 10 = 73 m. Believing each report of the wall
        // case would give 86.4 m, and believing just the 4.7 m leaps would give 940 m.
        Assert.True(place.X <= 300 * Step * (Speed + 1) + 10, $"{how}: {place.X} m");
    }

    /// <summary>A plain of 100 metres each way, with a wall on one side.</summary>
    private sealed class Ground : IDisposable
    {
        private readonly World _world = new(new WorldSettings());
        private readonly IDisposable _inside;

        public Ground()
        {
            // OwnerReports is given no world, so this one has to be entered before a report is
            // judged.
            _inside = _world.Enter();
            var floor = new SceneObject(_world, "floor").Add<BoxCollider>();
            floor.Size = new(200, 1, 200);
            // Half of the height of 1 lies above the centre, which puts the walking surface at y =
            // 0.
            floor.Transform.Position = new(0, -0.5f, 0);
            var wall = new SceneObject(_world, "wall").Add<BoxCollider>();
            wall.Size = new(200, 3, 0.2f);
            wall.Transform.Position = new(0, 1.5f, 100.2f);
            new SceneObject(_world, "walkable").Add<WalkableGround>().Size = new(200, 4, 200);
        }

        public void Dispose()
        {
            // The world is left before it is disposed of, in the reverse order of the constructor.
            _inside.Dispose();
            _world.Dispose();
        }
    }
}
