/*
 * Records a minute of sound from the menu and from several battles and returns the loudness and
 * peak of each. Menu and Battle bring a game to the place, then Listen steps it frame by frame
 * while a SoundOutput plays into a Microphone. In battles, Play acts for the player before each
 * tick. Every recording has its own game and microphone, so they can run in parallel.
 */
using Engine;
using Engine.Desktop;
using Vortane.Core;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Infrastructure;
using Vortane.Tests;

namespace Bench;

/// <summary>
/// How loud a battle is for its player, mixed without a sound card and as fast as the processor allows. Only small
/// robots can fall in these battles.
/// </summary>
internal static class HeardBattle
{
    private const double Frame = 1 / 60.0, Seconds = 60;

    /// <summary>
    /// As an iterator, this does nothing until the rows are read; the first row then waits for all
    /// recordings.
    /// </summary>
    public static IEnumerable<Row> Run()
    {
        (string Name, Func<Microphone> Record)[] places =
        [
            ("the menu", Menu),
            ("the first battle", () => Battle("rust-harbour", GameContent.OpenAtOnce())),
            ("forty robots", () => Battle("pier-seven", FullBattle.Content("pier-seven", waves: 4, robots: 40))),
            ("the Gantry", () => Battle("the-ferry-is-late", Boss("the-ferry-is-late", waves: 4, "gantry"))),
            ("the Harbourmaster", () => Battle("the-harbourmaster", Boss("the-harbourmaster", waves: 5, "harbourmaster"))),
        ];
        // AsOrdered keeps the results in the order of the places, whichever recording ends first.
        var heard = places.AsParallel().AsOrdered().Select(place => (place.Name, Microphone: place.Record())).ToArray();
        foreach (var (name, microphone) in heard)
        {
            // The recording needs a part above -70 LUFS, as Loudness.Of drops quieter blocks and
            // can't average an empty list.
            var (loudness, peak) = (Loudness.Of(microphone.Heard), microphone.Heard.Max(Math.Abs));
            // The median of the distances to the side. Without any such sound it is 0 instead of
            // an exception.
            var side = microphone.Sides.Order().ElementAtOrDefault(microphone.Sides.Count / 2);
            Console.WriteLine($"{name}: {loudness:0.0} LUFS, at most {peak:0.00}; {microphone.Sides.Count} sounds of the world, half of them at least {side:0.00} to one side");
            // Too loud and too quiet count alike: -23 and -17 LUFS both give 3.
            yield return new($"difference between the loudness of {name} and -20 LUFS", Math.Abs(loudness + 20), 4, " dB");
            yield return new("its highest peak", peak, 1, "");
        }
    }

    private static Microphone Menu()
    {
        using var game = TestGame.InMenu();
        return Listen(game, () => { });
    }

    private static Microphone Battle(string mission, Content content)
    {
        using var game = TestGame.InMenu(settings: new WorldSettings { Content = content });
        var missions = game.World.Container.Resolve<IConfigRepository>().GetByType<IMissionConfig>();
        game.Host(_ => missions[mission]);
        // The battle's container and the hero are looked up only once the game is playing.
        game.RunUntil(() => game.IsPlaying);
        var units = ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>();
        // The battle gets going unheard, since the sound output is created only in Listen.
        game.RunTicks(600);
        return Listen(game, () => Play(TestBattle.Hero(game), units.Values));
    }

    /// <summary>Turns to the nearest robot, which makes the hero shoot, and casts all abilities that are ready.</summary>
    private static void Play(UnitNetwork hero, IEnumerable<UnitNetwork> units)
    {
        UnitNetwork? nearest = null;
        foreach (var unit in units)
        {
            var state = unit.UnitNetworkState;
            // Refilled each frame below nine tenths, so that player and boss last the whole
            // minute: with a maximum of 200, a health of 179 becomes 200 and 181 stays.
            if ((unit.UnitType == BattleUnitType.Player || state.UnitConfig is { IsBoss: true }) && state.Health < state.MaxHealth * 0.9f)
                state.Health = state.MaxHealth;
            if (unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead && (nearest is null || Distance(unit) < Distance(nearest)))
                nearest = unit;
        }

        hero.UnitNetworkInput.ExecuteAbility(0);
        hero.UnitNetworkInput.ExecuteAbility(1);
        hero.UnitNetworkInput.ExecuteUltimate();
        // X comes before Z, so the angle is 0 towards +Z and grows towards +X: a robot 3 along
        // both axes gives 45 degrees.
        if (nearest is not null)
            hero.UnitNetworkInput.CmdSetRotation(float.RadiansToDegrees(MathF.Atan2(nearest.Position.X - hero.Position.X, nearest.Position.Z - hero.Position.Z)));

        // Squared distances have the same order as real ones and need no root.
        float Distance(UnitNetwork unit) => Vector3.DistanceSquared(unit.Position, hero.Position);
    }

    private static Microphone Listen(TestGame game, Action play)
    {
        var microphone = new Microphone();
        using var output = new SoundOutput(game.World, microphone);
        // About 3600 rounds. The order matters: the player's input, the tick that acts on it, the
        // update that passes gains and sides to the voices, and then the mixing of that same 1/60
        // s.
        for (var time = 0.0; time < Seconds; time += Frame)
        {
            game.Run(play);
            game.RunTicks(1);
            output.Update();
            microphone.Listen(Frame);
        }

        return microphone;
    }

    /// <summary>The game's content, with the boss in the first wave.</summary>
    private static Content Boss(string mission, int waves, string boss)
    {
        // With two dollar signs, single braces belong to the JSON and double ones are filled in.
        // Each wave brings the boss and two subwaves of 14 + 6 = 20 robots.
        var wave = $$"""
            { "spawners": ["A", "B", "C"], "isBoss": true, "boss": "configs/units/{{boss}}", "subwaves": [
              { "spawnableGroups": [{ "spawnable": "configs/units/picker", "count": 14 }, { "spawnable": "configs/units/riveter", "count": 6 }] },
              { "spawnableGroups": [{ "spawnable": "configs/units/picker", "count": 14 }, { "spawnable": "configs/units/hopper", "count": 6 }] }] }
            """;
        return GameContent.OpenAtOnce(new ContentTexts
        {
            [$"configs/waves/{mission}.json"] = $$"""{ "type": "SurvivalModeConfig", "waves": [{{string.Join(", ", Enumerable.Repeat(wave, waves))}}] }""",
        });
    }
}
