/*
 * Checks that hits made by the hero are heard, and that rapid damage doesn't start a sound for
 * each hit. Both tests call the damage service directly and compare the sum of Starts over the
 * sound sources before and after.
 */
namespace Vortane.Tests;

public sealed class HitSoundTests
{
    /// <summary>Robots, what they put up, and barrels.</summary>
    [Fact]
    public void PlayersHearWhateverTheyHit()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var hero = TestBattle.Hero(battle.Server);
        var robot = battle.Spawn("dummy", new(0, 0, 4));
        battle.Server.Run(() =>
        {
            var services = battle.Services;
            // The totem belongs to the robot and the trap to the hero. The barrels aren't put up
            // here: they come with the battle.
            services.Resolve<ObjectCommandSender<TotemConfig>>().SendInstantiateForUnit(services.Resolve<IConfigCollection<TotemConfig>>()["signal-lamp"], robot.Identity, new(6, 0, 6));
            services.Resolve<ObjectCommandSender<ITrap>>().SendInstantiateForUnit((ITrap)services.Resolve<ITrapTemplateRoster>().Templates[0], hero.Identity, hero.Position);
        });
        battle.Run(0.5);
        var sources = battle.Server.World.Container.Resolve<AudioService>().SmallWorldFx.GetAllBelow<SoundSource>();
        var targets = battle.Services.Resolve<IReadOnlyObjectCollection<uint, IAimTarget>>().Values.OfType<IDamageReceiver>().Where(target => target.Identity != hero.Identity).ToArray();
        var silent = new List<string>();
        battle.Server.Run(() =>
        {
            foreach (var target in targets)
            {
                // The count is taken again for each target, and no tick runs before it is
                // compared. The sound therefore has to start within TakeDamage itself.
                var before = sources.Sum(source => source.Starts);
                battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(1, DamageType.Range, 1), hero, target, hero.Position);
                if (sources.Sum(source => source.Starts) == before)
                    silent.Add(target.Identity!.SceneObject.Name);
            }
        });
        Assert.Empty(silent);
        // Without this, an empty list of silent targets could also mean that a kind was missing.
        // Other kinds may be present as well.
        Assert.Superset(new HashSet<Type> { typeof(UnitNetwork), typeof(Totem), typeof(Trap), typeof(BarrelNetwork) }, targets.Select(target => target.GetType()).ToHashSet());
    }

    /// <summary>It hits in every frame, and each hit was heard: 150 sounds a second.</summary>
    [Fact]
    public void DamageOverTimeIsNoDrumRoll()
    {
        using var battle = new TestBattle(content: UnitContent.All);
        var (hero, robot) = (TestBattle.Hero(battle.Server), battle.Spawn("dummy", new(0, 0, 4)));
        battle.Run(0.5);
        var sources = battle.Server.World.Container.Resolve<AudioService>().SmallWorldFx.GetAllBelow<SoundSource>();
        var before = sources.Sum(source => source.Starts);
        // One hit per tick, 60 in a row, may start only 3 to 10 sounds. The lower limit matters
        // too: lasting damage must not become silent.
        for (var frame = 0; frame < 60; frame++)
        {
            battle.Server.Run(() => battle.Services.Resolve<IDamageService>().TakeDamage(new DamageSourceDTO(1, DamageType.Ability, 1), hero, robot, Vector3.Zero));
            battle.Net.Tick();
        }

        Assert.InRange(sources.Sum(source => source.Starts) - before, 3, 10);
    }
}
