using Corestone.Runtime.FSM;
using Engine;
using Engine.Desktop;
using Engine.Tests;
using Vortane.Core;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Core.UI.Screens.Main;
using Vortane.Infrastructure;
using Vortane.Meta.Features.Policy;
using Vortane.Tests;

namespace Bench;

/// <summary>
/// The window of a player who hosts a full battle: forty robots, the player's hero and three ally bots, effects and the
/// whole interface. No unit can fall, so the number stays the same.
/// </summary>
internal static class WindowedBattle
{
    /// <summary>The argument that makes the bench open the window: only a new process can be given a screen.</summary>
    public const string Once = "window-once";

    private const int Robots = 40;
    private const double Warm = 5, Seconds = 15, Longest = 90;

    public static IEnumerable<Row> Run()
    {
        using var screen = new VirtualScreen();
        return OwnProcess.Run(Once, screen.Lend);
    }

    public static void RunOnce()
    {
        using var net = new TestNet();
        var device = new DesktopDevice("VortaneBench") { ServicesAreLocal = true, TargetFrameRate = 1000 };
        var saved = SavedValues.InMemory();
        saved.Set("PolicyData", Json.Write(new PolicyData(true)));
        var content = FullBattle.Content("pier-seven", waves: 4, Robots);
        // As in the program: content is read in the background and, from the menu on, code is compiled there.
        content.ReadsAtOnce = false;
        var game = new TestGame(net, new WorldSettings { Content = content, Device = device, Saved = saved });
        var window = new GameWindow(game.World, "Battle", Quality.Low);
        var log = new FrameLog(window.Watch);
        game.Run(() =>
        {
            Play(game, log).Forget();
            GiveUp(game.World).Forget();
        });
        window.Run();
        log.Print();
        var battle = log.Of("battle");
        Row[] rows =
        [
            new("frame of a full battle in the window, low quality", battle[battle.Length / 2], 40, " ms"),
            new("longest frame of its first seconds", log.Of("first seconds")[^1], 100, " ms"),
        ];
        OwnProcess.Report(rows);
    }

    /// <summary>Closes the window even if the battle never starts; the errors are in the log, which is checked at the end.</summary>
    private static async Task GiveUp(World world)
    {
        await Wait.RealSeconds(Longest);
        world.Quit();
    }

    private static async Task Play(TestGame game, FrameLog log)
    {
        await Wait.Until(() => game.Screen is UIMainScreen { IsWorking: true });
        CodeAhead.Compile(typeof(GameWorld).Assembly, typeof(IStateMachine).Assembly);
        log.Begin("menu");
        await Wait.RealSeconds(3);
        log.Begin("loading");
        game.Host();
        await Wait.Until(() => game.IsPlaying);
        log.Begin("first seconds");
        var units = ((BattleState)game.State!).BattleContainer.Resolve<IReadOnlyObjectCollection<uint, UnitNetwork>>();
        game.World.Drawing += () => Heal(units);
        await Wait.Until(() => units.Count >= Robots + 4);
        await Wait.RealSeconds(Warm);
        log.Begin("battle");
        await Wait.RealSeconds(Seconds);
        log.Begin("battle, part by part", isExact: true);
        await Wait.RealSeconds(5);
        game.World.Quit();
    }

    private static void Heal(IReadOnlyObjectCollection<uint, UnitNetwork> units)
    {
        foreach (var unit in units.Values)
        {
            if (unit.UnitNetworkState.Health < unit.UnitNetworkState.MaxHealth / 2)
                unit.UnitNetworkState.Health = unit.UnitNetworkState.MaxHealth;
        }
    }
}
