using System.Diagnostics;
using Corestone.Runtime.FSM;
using Engine;
using Engine.Desktop;
using Engine.Tests;
using Vortane.Core;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Core.Features.Mode.Shared;
using Vortane.Core.Features.Mode.Survival.Shared;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Policy;
using Vortane.Infrastructure;
using Vortane.Tests;

namespace Bench;

/// <summary>
/// The first battle after a start, from the hero's appearance to the victory, on the machine of the player who hosts
/// it: which interruptions there are. Three ally bots win it for the player.
/// </summary>
internal static class WholeBattle
{
    /// <summary>The argument that makes the bench play the battle: it needs a new process, where it is the first one.</summary>
    public const string Once = "whole-battle-once";

    private const double LongFrame = 25, LongPause = 2;

    /// <summary>Seconds in the menu, during which the program compiles its code in the background.</summary>
    private const double InMenu = 3;

    /// <summary>More ticks than any battle needs.</summary>
    private const int Most = 60 * 60 * 10;

    public static IEnumerable<Row> Run() => OwnProcess.Run(Once);

    public static void RunOnce()
    {
        using var net = new TestNet();
        var game = new TestGame(net, new WorldSettings { Content = GameContent.OpenWithDifficulty(), Device = new DesktopDevice("VortaneBench") { ServicesAreLocal = true } });
        // Drawing is only prepared if something listens to this event.
        game.World.Drawing += () => { };
        RunUntil(() => game.Screen is UIPolicyScreen);
        CodeAhead.Compile(typeof(GameWorld).Assembly, typeof(IStateMachine).Assembly);
        game.Press("Accept");
        RunUntil(() => game.Screen is UIMainScreen { IsWorking: true });
        var arrived = Stopwatch.GetTimestamp();
        RunUntil(() => Stopwatch.GetElapsedTime(arrived).TotalSeconds > InMenu);
        var missions = game.World.Container.Resolve<IConfigRepository>().GetByType<IMissionConfig>();
        game.Host(_ => missions["pier-seven"]);
        RunUntil(() => game.IsPlaying);

        var services = ((BattleState)game.State!).BattleContainer;
        var (state, units) = (services.Resolve<SurvivalModeState>(), services.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>());
        var frames = new List<(double Time, double Pause)>();
        while (state.Status < BattleModeStatus.Completed && frames.Count < Most)
        {
            var (start, pause) = (Stopwatch.GetTimestamp(), GC.GetTotalPauseDuration());
            game.World.Tick(1 / 60f);
            frames.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, (GC.GetTotalPauseDuration() - pause).TotalMilliseconds));
            net.Wire.Advance(1 / 60f);
            game.Run(() => Heal(units));
        }

        foreach (var (index, frame) in frames.Index().OrderByDescending(frame => frame.Item.Time).Take(5))
            Console.WriteLine($"second {index / 60}: a frame of {frame.Time:0.0} ms, {frame.Pause:0.0} ms of it for garbage collection");
        OwnProcess.Report(
            new("garbage collections that stop a host's first battle for more than 2 ms", frames.Count(frame => frame.Pause > LongPause), 0, ""),
            new("frames of this battle that take more than 25 ms without the drawing", frames.Count(frame => frame.Time > LongFrame), 3, ""));

        // Content is read on other threads, in real time.
        void RunUntil(Func<bool> test)
        {
            while (!test())
            {
                Thread.Sleep(1);
                net.Tick();
            }
        }
    }

    private static void Heal(IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        foreach (var unit in units.Values)
        {
            if (unit.UnitType == BattleUnitType.Player && unit.UnitNetworkState.Health < unit.UnitNetworkState.MaxHealth / 2)
                unit.UnitNetworkState.Health = unit.UnitNetworkState.MaxHealth;
        }
    }
}
