/*
 * Checks what a player sees and feels of hits and healing: damage numbers, sparks, screen edges,
 * floating texts and vibration. Most tests run a whole battle and call its damage or healing
 * service directly, then count the effects in the scenes. The damage number and the vibration need
 * only a bare World, which has to be entered before use. Several tests set an upper bound, because
 * effects that come in every frame must merge or be held back.
 */
namespace Vortane.Tests;

public sealed class FeedbackTests
{
    /// <summary>
    /// Damage is rounded, so 40.6 shows as 41. The size grows more slowly than the multiplier: 2
    /// gives 1.25 and 0.5 gives 0.8.
    /// </summary>
    [Theory]
    [InlineData(150, DamageType.ReplacementX3, false, 1, "X3 150", 1)]
    [InlineData(40.6f, DamageType.Melee, true, 2, " 41", 1.25f)]
    [InlineData(10, DamageType.Range, false, 0.5f, " 10", 0.8f)]
    public void TheNumberOfAHitTellsHowStrongItWas(float damage, DamageType type, bool isCritical, float multiplier, string expected, float size)
    {
        using var world = new World(new WorldSettings { Content = GameContent.All });
        using var entered = world.Enter();
        var number = world.Copy(GameContent.All.LoadNow<UiFxDamageComponent>("battle/fx/blocked"));
        number.AddDamage(damage, new DamageZone { Multiplier = multiplier }, isCritical, type, 1);
        var layout = number.SceneObject.Find("Layout")!;
        Assert.Equal((expected, size), (layout.Find("Value")!.Get<Text>()!.Content, layout.Transform.LocalScale.X));
        // The and binds before the or: the image shows for a critical hit of whatever type, or for
        // a type that is neither Range nor Melee. So it is on in the first two rows and off in the
        // last.
        Assert.Equal(isCritical || type != DamageType.Range && type != DamageType.Melee, layout.Find("Zone")!.Get<Image>()!.SwitchedOn);
    }

    [Fact]
    public void HitsAreShownAndLeaveNothingBehind()
    {
        using var battle = new TestBattle();
        var (hero, robot) = (TestBattle.Hero(battle.Server), battle.Spawn("hauler", new(0, 0, 4)));
        battle.Run(2);
        battle.Server.Run(() =>
        {
            var services = battle.Services.Resolve<IServiceRoster>();
            for (var i = 0; i < 5; i++)
                services.DamageService.TakeDamage(hero.RangeWeapon!, hero, robot, robot.Position - Vector3.UnitZ);
        });
        // No time has passed since the hits, so all five effects must still be there, one for each
        // hit.
        Assert.Equal(5, robot.View!.SceneObject.GetAllBelow<ParticleFx>().Count());
        battle.Server.Run(() => battle.Services.Resolve<IServiceRoster>().DamageService.TakeDamage(hero.RangeWeapon!, robot, hero, hero.Position));
        // The wait is short because the lit edge and the floating text are gone again soon, as the
        // count of 0 below shows.
        battle.Run(0.05);
        Assert.Contains(battle.Server.World.Scenes.Single<DamageDirectionIndicator>().GetAllBelow<Image>(), edge => edge.Color.A > 0);
        Assert.NotEmpty(battle.Server.World.Scenes.Single<UIFloatingTextsMediator>().SceneObject.GetAllBelow<UiFxEffectIndicator>());
        battle.Run(2);
        Assert.Equal(0, Count());

        // Only effects active in the scene count; those that are switched off but still exist do
        // not.
        int Count() => battle.Server.World.Scenes.All<Fx>().Count(fx => fx.SceneObject.ActiveInScene);
    }

    /// <summary>It hits in every frame: 60 flashes and 540 sparks a second hid the hero.</summary>
    [Fact]
    public void AHeroInACloudCanStillBeSeen()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Spawn("sweeper", hero.Position + Vector3.UnitZ * 2);
        battle.Run(1);
        Assert.False(hero.UnitNetworkState.IsHealthFull);
        // At least one effect shows that she is being hit, and no more than three may be on her at
        // a time, however many hits the cloud makes.
        Assert.InRange(hero.View!.SceneObject.GetAllBelow<ParticleFx>().Count(), 1, 3);
    }

    /// <summary>It comes in a part for each frame, and each had a number of its own: 60 times "0" in a second.</summary>
    [Fact]
    public void HealingOverTimeShowsFewNumbers()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        // Nearly all her health is missing, so the healing has room to take effect.
        battle.Server.Run(() => hero.UnitNetworkState.Health = 1);
        for (var frame = 0; frame < 90; frame++)
        {
            // The 90 parts add up to 67.5. A number between 15 and 30 therefore holds 20 to 40
            // parts, where a single part would round to 1 at most.
            battle.Server.Run(() => battle.Services.Resolve<IHealingService>().Heal(new HealingSourceDto(0.75f, HealingType.Ability), hero, hero));
            battle.Net.Tick();
        }

        var numbers = Numbers(battle);
        Assert.InRange(numbers.Length, 1, 3);
        Assert.All(numbers, number => Assert.InRange(number, 15, 30));
    }

    /// <summary>Such as by a blow that hits many robots.</summary>
    [Fact]
    public void WhoIsHealedManyTimesAtOnceSeesTheSum()
    {
        using var battle = new TestBattle();
        var hero = TestBattle.Hero(battle.Server);
        battle.Server.Run(() =>
        {
            hero.UnitNetworkState.Health = 1;
            for (var robot = 0; robot < 5; robot++)
                battle.Services.Resolve<IHealingService>().Heal(new HealingSourceDto(9, HealingType.Vampirism), hero, hero);
        });
        battle.Run(0.1);
        // Five times 9 within one call must appear as a single 45, not as five numbers.
        Assert.Equal([45], Numbers(battle));
    }

    [Fact]
    public void APhoneDoesNotBuzzWithoutEnd()
    {
        using var world = new World();
        using var entered = world.Enter();
        var texts = new ContentTexts
        {
            ["vibration.json"] = """
                { "type": "BattleVibrationConfig",
                  "incomingDamage": [{ "type": "Range", "minDamageTreshold": 10, "parameters": { "oneShotParameters": { "durationMs": 5 }, "cooldown": { "durationMs": 200 } } }],
                  "buttonClicked": [{ "parameters": { "oneShotParameters": { "durationMs": 7 }, "cooldown": { "durationMs": 100, "isGlobal": true } } }] }
                """,
        };
        var config = new Content([texts], typeof(BattleVibrationConfig).Assembly).LoadNow<BattleVibrationConfig>("vibration");
        var phone = new Phone();
        var mediator = new BattleVibrationMediator(phone, config, config, config, config);
        // The threshold of 10 is inclusive: 9 is not felt and 10 is. The 50 right after it falls
        // into the cooldown of 200 ms and is dropped, not delayed.
        Hit(9);
        Hit(10);
        Hit(50);
        Assert.Equal([5], phone.Felt);
        world.RunTicks(15);
        // The click's cooldown is global, so it also silences the damage that follows it. After
        // nine more ticks damage is felt again.
        mediator.HandleEvent(new InputButtonClickedEvent());
        Hit(50);
        Assert.Equal([5, 7], phone.Felt);
        world.RunTicks(9);
        Hit(50);
        Assert.Equal([5, 7, 5], phone.Felt);

        void Hit(float damage) => mediator.HandleEvent(new IncomingDamageEvent(DamageType.Range, damage));
    }

    /// <summary>The numbers that float over the units.</summary>
    private static int[] Numbers(TestBattle battle) =>
        [.. battle.Server.World.Scenes.All<UiVfxStatItem>().Select(item => int.Parse(item.SceneObject.GetAllBelow<Text>().Last().Content))];

    /// <summary>
    /// Records the length of each vibration instead of making one. The pattern overload throws, so
    /// a test fails if the mediator takes that way.
    /// </summary>
    private sealed class Phone : IVibrator
    {
        public List<int> Felt { get; } = [];

        public IVibration Vibrate(int durationMs) => Vibrate(durationMs, 0);

        public IVibration Vibrate(int durationMs, byte intensity)
        {
            Felt.Add(durationMs);
            return null!;
        }

        public IVibration Vibrate(IVibrationPattern pattern) => throw new NotSupportedException();

        public void Cancel()
        {
        }
    }
}
