using System.Diagnostics;
using Engine;
using Gallery;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens;
using Vortane.Core.UI.Screens.Gacha;
using Vortane.Core.UI.Screens.HeroesMenu;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Shop;
using Vortane.Tests;

namespace Bench;

/// <summary>How long a player who owns a lot waits for a screen after pressing its button, without the drawing.</summary>
internal static class ScreenOpening
{
    /// <summary>The first one of each also loads and compiles; the others show what players notice from then on.</summary>
    private const int Openings = 6;

    public static IEnumerable<Row> Run()
    {
        using var game = TestGame.InMenu();
        game.Run(() => RichPage.Enrich(game.World.Container));
        double[][] times =
        [
            Measure<UIHeroesMenuScreen>(game), Measure<UIEquipmentMergeScreen>(game), Measure<UIShopScreen>(game), Measure<UIGachaScreen>(game), Measure<UIDailyRewardScreen>(game), MeasureCampaign(game),
        ];
        return
        [
            new("longest wait for a screen that is opened for the first time", times.Max(of => of[0]), 150, " ms"),
            new("longest wait for a screen that was open before", times.Max(of => of.Skip(1).Order().ElementAt(Openings / 2)), 150, " ms"),
        ];
    }

    private static double[] Measure<T>(TestGame game) where T : UIScreen => Measure(game, typeof(T).Name, ui =>
    {
        ui.ShowAsync<T>().Forget();
        return () => ui.ActiveScreen is T { IsWorking: true };
    });

    private static double[] MeasureCampaign(TestGame game) => Measure(game, "campaign", ui =>
    {
        var campaign = ((UIMainScreen)ui.ActiveScreen!).CampaignProgressModal;
        campaign.Show();
        return () => campaign.IsShown;
    });

    private static double[] Measure(TestGame game, string name, Func<IUIService, Func<bool>> open)
    {
        var ui = game.World.Container.Resolve<IUIService>();
        var times = new double[Openings];
        for (var i = 0; i < Openings; i++)
        {
            // The campaign list is built once for each menu.
            game.Run(ui.HideAll);
            game.Run(() => ui.ShowAsync<UIMainScreen>().Forget());
            game.RunUntilScreen<UIMainScreen>();
            game.RunTicks(60);
            var start = Stopwatch.GetTimestamp();
            var isOpen = () => false;
            game.Run(() => isOpen = open(ui));
            while (!isOpen())
                game.RunTicks(1);
            // One tick to start it, one for its layout.
            game.RunTicks(2);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        Console.WriteLine($"{name}: first {times[0]:0} ms, then {string.Join(", ", times.Skip(1).Select(time => $"{time:0}"))} ms");
        return times;
    }
}
