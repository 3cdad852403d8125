/*
 * Plays a random but repeatable walk through the menu and compares what the player owns before
 * quitting with what a second game finds in the same profile. Each round adds some progress
 * through Enrich, makes its taps through Press and must then find the way back through GoHome. The
 * names of pressed buttons and visited screens are collected along the way, the former for failure
 * messages and the latter to prove that the walk got around.
 */
namespace Vortane.Tests;

/// <summary>
/// Somebody presses whatever he can reach, all over the menu, in between battles. Wherever that leads him there is a way
/// back, nothing fails, and the next day he has what he had in the evening.
/// </summary>
public sealed class MenuWalkTests
{
    /// <summary>
    /// With 60 taps in each round this makes 1800 presses for a seed.
    /// </summary>
    private const int Rounds = 30;
    private const int TapsInARound = 60;

    /// <summary>
    /// Both games of a test use this one profile, which is how the second can know what happened in
    /// the first.
    /// </summary>
    private readonly ProfileFile _profile = ProfileFile.InMemory();
    private readonly List<string> _way = [];
    private readonly HashSet<string> _screens = [];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void NobodyGetsLost(int seed)
    {
        // All chance comes from this one generator, so a seed repeats its choices. An additional
        // draw anywhere changes everything after it.
        var random = new Random(seed);
        Dictionary<string, long> balances;
        HashSet<string> items;
        using (var game = TestGame.InMenu(profile: _profile))
        {
            // He closes posters too soon.
            game.ExpectError("Failed to show rewarded video");
            for (var round = 0; round < Rounds; round++)
            {
                game.Run(() => Enrich(game, random));
                for (var tap = 0; tap < TapsInARound; tap++)
                    Press(game, random);
                GoHome(game);
            }

            (balances, items) = Count(game);
            // The count is taken before quitting, and the ticks let the game wind down before it
            // is disposed and the next one reads the profile.
            game.Run(game.World.Quit);
            game.RunTicks(60);
        }

        using var tomorrow = TestGame.InMenu(profile: _profile);
        var (balancesThen, itemsThen) = Count(tomorrow);
        Assert.Equal(balances, balancesThen);
        Assert.Equal(items, itemsThen);
        // A walk that misses a screen, or meets a new one, fails here even if nothing else went
        // wrong.
        Assert.Equal(6, _screens.Count);
    }

    /// <summary>
    /// Buttons that start a battle are left out because the walk stays in the menu. Of the others,
    /// only those that the pointer can really reach count, so whatever lies under an open window is
    /// skipped.
    /// </summary>
    private static List<Button> FindButtons(TestGame game) => game.World.Scenes.All<Button>()
        .FindAll(button => button.Get<UIBattleStartButton>() is null && button.SceneObject.Name != "Play" && game.World.Pointers.Reaches((UiRect)button.Transform));

    private static (Dictionary<string, long> Balances, HashSet<string> Items) Count(TestGame game)
    {
        var services = game.World.Container;
        // Items go into a set as id and rarity, so two equal items count as one. A changed rarity
        // or hero level is noticed, a lost duplicate is not.
        var items = services.Resolve<EquipmentService>().GetAll().Select(item => $"{item.Id} {item.Rarity}").Concat(services.Resolve<HeroService>().GetAll().Select(hero => $"{hero.Id} {hero.Level}"));
        return (services.Resolve<CurrencyService>().GetAll().Where(currency => currency.Id != "ENERGY").ToDictionary(currency => currency.Id, currency => currency.Count), [.. items]);
    }

    /// <summary>A battle or two.</summary>
    private static void Enrich(TestGame game, Random random)
    {
        var services = game.World.Container;
        var currencies = services.Resolve<CurrencyService>();
        foreach (var id in currencies.Configs.Keys)
        {
            if (random.Next(3) == 0)
                currencies.Add(id, random.Next(200));
        }

        var campaign = services.Resolve<CampaignService>();
        // The upper bound of Next is exclusive. The added one lets the result equal TotalWaves, so
        // that a mission can also be completed.
        campaign.UpdateProgress(random.Next(campaign.GetProgress().CurrentMission.TotalWaves + 1));
    }

    private void Press(TestGame game, Random random)
    {
        _screens.Add(game.Screen?.GetType().Name ?? "");
        var buttons = FindButtons(game);
        // Animations or windows may leave nothing to press for a while. Up to 60 times it waits
        // ten ticks and taps a point in the screen's upper or lower part, which can close windows
        // that have no button.
        for (var waits = 0; buttons.Count == 0; waits++)
        {
            Assert.True(waits < 60, $"There is nothing left to press. {Describe(game)}");
            game.RunTicks(10);
            game.World.Pointers.Tap(game.World.Canvases.ScreenSize * new Vector2(0.5f, 0.3f));
            buttons = FindButtons(game);
        }

        var button = buttons[random.Next(buttons.Count)];
        _way.Add(button.SceneObject.Name);
        // Some press twice, and some have no patience.
        for (var times = random.Next(4) == 0 ? 2 : 1; times > 0; times--)
            game.World.Pointers.Tap((UiRect)button.Transform);
        var anywhere = game.World.Canvases.ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());
        if (random.Next(4) == 0)
            game.World.Pointers.Scroll(anywhere, new Vector2(0, random.Next(-2000, 2000)));
        // Between 1 and 29 ticks pass, so the next press may come in the middle of an animation.
        game.RunTicks(random.Next(1, 30));
    }

    private void GoHome(TestGame game)
    {
        // Being on the main screen isn't enough: its heroes button must be reachable, which it is
        // not while a window covers it.
        for (var taps = 0; game.Screen is not UIMainScreen menu || !game.World.Pointers.Reaches((UiRect)menu.HeroesButton.Transform); taps++)
        {
            Assert.True(taps < 100, $"There is no way back to the menu. {Describe(game)}");
            // Without a button of one of these names, the tap goes to a free point instead, for
            // windows that close on any touch.
            if (FindButtons(game).Find(button => button.SceneObject.Name is "Back" or "Close" or "Cancel" or "Take") is { } back)
                game.World.Pointers.Tap((UiRect)back.Transform);
            else
                game.World.Pointers.Tap(game.World.Canvases.ScreenSize * new Vector2(0.5f, 0.3f));
            game.RunTicks(20);
        }
    }

    private string Describe(TestGame game) => $"The screen is {game.Screen?.GetType().Name} with {string.Join(", ", FindButtons(game).Select(button => button.SceneObject.Name))}; the way here: {string.Join(", ", _way.TakeLast(25))}.";
}
