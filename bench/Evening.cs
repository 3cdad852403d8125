/*
 * Plays a hundred battles in one game, from the opening screens through hosting and back to the
 * menu, and returns the first wait for a hero that moves and the growth of memory. Run drives the
 * loop, Start times one wait, and RunUntil lets real time pass between checks. The battles share
 * the game and its net, so whatever one leaves behind is still there in the next.
 */
using System.Diagnostics;
using Engine;
using Engine.Tests;
using Vortane.Core;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;
using Vortane.Tests;

namespace Bench;

/// <summary>What players notice over several battles in a row: how long PLAY takes, and whether the program's memory grows.</summary>
internal static class Evening
{
    private const int Battles = 100, First = 10;

    public static IEnumerable<Row> Run()
    {
        using var net = new TestNet();
        using var game = new TestGame(net, new WorldSettings { Content = GameContent.OpenWithDifficulty() });
        RunUntil(net, () => game.Screen is UIPolicyScreen);
        game.Press("Accept");
        RunUntil(net, () => game.Screen is UIMainScreen { IsWorking: true });
        var (waits, memory) = (new List<double>(), new List<double>());
        for (var i = 0; i < Battles; i++)
        {
            waits.Add(Start(net, game));
            // Start leaves the key pressed, so it is released before the battle goes on.
            game.World.Input.Write("<Keyboard>/w", false);
            game.RunTicks(600);
            game.Run(() => game.States.EnterMenuAsync().Forget());
            game.RunUntilScreen<UIMainScreen>();
            // Garbage goes first, so that a rise in the numbers means that something is still
            // referenced.
            GC.Collect();
            memory.Add(GC.GetTotalMemory(forceFullCollection: true) / 1e6);
        }

        Console.WriteLine($"first battle after {waits[0]:0.00} s, later ones after {waits.Skip(1).Order().ElementAt(Battles / 2):0.00} s; memory after battle {First}: {memory[First]:0.0} MB, after battle {Battles}: {memory[^1]:0.0} MB");
        return
        [
            new("from PLAY until the hero can be controlled, first battle", waits[0], 1.5, " s"),
            new("memory after a hundred battles, compared with after ten", memory[^1] / memory[First], 1.02, " times"),
        ];
    }

    private static double Start(TestNet net, TestGame game)
    {
        game.Run(() => game.Host());
        var (start, place) = (Stopwatch.GetTimestamp(), (Vector3?)null);
        RunUntil(net, () =>
        {
            if (!game.IsPlaying)
                return false;
            game.World.Input.Write("<Keyboard>/w", true);
            var hero = TestBattle.Hero(game).Position;
            // The first position seen becomes the reference. That round gives a distance of 0, so
            // at least one more tick must pass before the hero counts as moved.
            place ??= hero;
            return Vector3.Distance(place.Value, hero) > 0.02f;
        });
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>In real time, without the drawing.</summary>
    private static void RunUntil(TestNet net, Func<bool> test)
    {
        for (var last = Stopwatch.GetTimestamp(); !test();)
        {
            Thread.Sleep(1);
            var now = Stopwatch.GetTimestamp();
            // The net advances by the time that really passed: a round of 16 ms ticks it by 0.016.
            net.Tick((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
        }
    }
}
