/*
 * Checks two parts of the battle's display: the marks that show where damage comes from, and the
 * mission's timer. Most tests copy the part from the content into a bare world, which they enter
 * first, and advance it tick by tick. Only the test about a late player needs a whole battle with
 * a server.
 */
namespace Vortane.Tests;

public sealed class IndicatorTests : IDisposable
{
    private readonly World _world = new(new WorldSettings { Content = GameContent.All });

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The numbers are the shooter's place as the hero sees it: x to the right, z ahead. The larger
    /// amount decides, so 5 to the right against 4.9 ahead lights the right edge.
    /// </summary>
    [Theory]
    [InlineData(1, 5, "Forward")]
    [InlineData(5, 4.9f, "Right")]
    [InlineData(-5, 0, "Left")]
    [InlineData(-1, -5, "Back")]
    public void TheEdgeThatIsNearestToTheShooterLightsUp(float x, float z, string expected)
    {
        using var entered = _world.Enter();
        var indicator = _world.Copy(GameContent.All.LoadNow<DamageDirectionIndicator>("battle/hud/damage-direction"));
        var (caster, hero) = (new SceneObject(_world, "Caster").Transform, new SceneObject(_world, "Hero").Transform);
        // The hero faces right, and the other unit is on a roof.
        hero.Rotation = Angles.FromEuler(new Vector3(0, 90, 0));
        // Turned by 90 degrees, the hero's forward is world +X and his right is world -Z. So (1,
        // 5) becomes (5, 20, -1), still 5 ahead and 1 to the right. The height of 20 must not
        // affect the choice.
        caster.Position = new Vector3(z, 20, -x);
        indicator.Indicate(caster, hero);
        _world.Tick(0.05f);
        Assert.Equal([expected], Lit());
        indicator.Indicate(caster, hero);
        // Fourteen ticks of 0.05 make 0.7 seconds, by which time the mark must have gone out
        // completely.
        for (var i = 0; i < 14; i++)
            _world.Tick(0.05f);
        Assert.Empty(Lit());

        IEnumerable<string> Lit() => indicator.GetAllBelow<Image>().Where(image => image.Color.A > 0).Select(image => image.SceneObject.Name);
    }

    [Fact]
    public void WhoIsHitInEveryFrameSeesFromWhere()
    {
        using var entered = _world.Enter();
        var indicator = _world.Copy(GameContent.All.LoadNow<DamageDirectionIndicator>("battle/hud/damage-direction"));
        var (cloud, hero) = (new SceneObject(_world, "Cloud").Transform, new SceneObject(_world, "Hero").Transform);
        cloud.Position = Vector3.UnitZ;
        for (var i = 0; i < 60; i++)
        {
            indicator.Indicate(cloud, hero);
            _world.Tick(1 / 60f);
            // The first eleven frames are left for the mark to appear. From then on, a new hit in
            // each frame must not start the fading in again and keep the mark dim.
            if (i > 10)
                Assert.InRange(indicator.SceneObject.Find("Forward")!.Get<Image>()!.Color.A, 0.7f, 1);
        }
    }

    [Fact]
    public void TheMissionsTimeComesBackWithTheHero()
    {
        using var entered = _world.Enter();
        var timer = _world.Copy(GameContent.All.LoadNow<UIMissionTimer>("battle/hud/mission-timer"));
        _world.RunTicks(30);
        // Until SetActiveState is called the timer stays invisible, however long it runs.
        Assert.Equal(0, Alpha());
        timer.SetActiveState();
        // The first round shows the timer, then switches its object off and on. The second round
        // proves that it becomes visible again without another SetActiveState.
        for (var i = 0; i < 2; i++)
        {
            _world.RunTicks(30);
            Assert.Equal(1, Alpha());
            timer.SceneObject.Active = false;
            _world.RunTicks(2);
            timer.SceneObject.Active = true;
        }

        float Alpha() => timer.SceneObject.Find("Plate")!.Get<CanvasGroup>()!.Alpha;
    }

    [Fact]
    public void WhoJoinsLaterSeesTheMissionsTime()
    {
        using var battle = new TestBattle(dedicated: true);
        battle.Join();
        // The second player joins only when the mode is already running, so the timer must learn
        // this from the state and not from the moment of the start.
        battle.RunUntil(() => battle.Server.World.Scenes.Single<SurvivalModeState>().Status == BattleModeStatus.Running);
        Assert.True(battle.Join().World.Scenes.Single<UIMissionTimer>().IsActive);
    }

    [Fact]
    public void TheMissionsTimeSkipsNoSecond()
    {
        using var entered = _world.Enter();
        var timer = _world.Copy(GameContent.All.LoadNow<UIMissionTimer>("battle/hud/mission-timer"));
        var text = timer.GetBelow<Text>()!;
        // Starts with the text shown before the first update, which must be one of the expected
        // ones, or the count would be 121.
        var shown = new HashSet<string> { text.Content };
        // Steps of 0.03 seconds don't fall on whole seconds, as with real frames. The whole
        // seconds 0 to 119 give 120 different texts.
        for (var seconds = 0.0; seconds < 120; seconds += 0.03)
        {
            timer.UpdateTimer(TimeSpan.FromSeconds(seconds), forced: false);
            shown.Add(text.Content);
        }

        Assert.Equal(120, shown.Count);
        // Going back from almost two minutes to half a second is forced, and the fraction is cut
        // off, not rounded up.
        timer.UpdateTimer(TimeSpan.FromSeconds(0.5), forced: true);
        Assert.Equal("00:00", text.Content);
        // 3665.2 seconds are 1 hour, 1 minute and 5 seconds; the text shows minutes and seconds
        // only.
        timer.UpdateTimer(TimeSpan.FromSeconds(3665.2), forced: false);
        Assert.Equal("01:05", text.Content);
    }
}
