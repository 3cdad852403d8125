/*
 * Presses 200 random controls in the menu and checks after each step that the game's services
 * agree with accounts kept by the test. MakeRich hands out currencies, items and progress; Follow
 * then copies the state into _balances and _items and keeps both current through the services'
 * events. Tap acts on the game and Compare sets the copies against the services. Follow must run
 * before the first tap, because changes made earlier reach the copies only through its initial
 * reading. At the end GoHome must find the way to the main screen, and a second game on the same
 * profile must match the same copies.
 */
namespace Vortane.Tests;

/// <summary>A player who owns a lot presses random buttons, in any order and at any speed.</summary>
public sealed class RandomTapsTests
{
    private const string Energy = "ENERGY";

    private readonly ProfileFile _profile = ProfileFile.InMemory();
    private readonly Dictionary<string, long> _balances = [];
    private readonly HashSet<string> _items = [];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NobodyIsLostInTheMenuAndAllThatHeHasAddsUp(int seed)
    {
        // The seed decides the gifts as well as the taps, so the choices of a failed run can be
        // repeated with its number.
        var random = new Random(seed);
        // The block disposes of the first game before another one opens the same profile.
        using (var game = TestGame.InMenu(profile: _profile))
        {
            // Some advertisements are closed before their end.
            game.ExpectError("Failed to show rewarded video");
            game.Run(() => MakeRich(game, random));
            Follow(game);
            for (var taps = 0; taps < 200; taps++)
            {
                Tap(game, random);
                Compare(game, $"after {taps} taps");
            }

            GoHome(game, random);
            // Long enough for all changes to be saved.
            game.RunTicks(300);
        }

        using var next = TestGame.InMenu(profile: _profile);
        // The second game is not followed: the copies still hold the last state of the first,
        // which is what must have been saved.
        Compare(next, "after a new start");
    }

    private static void MakeRich(TestGame game, Random random)
    {
        var (currencies, equipment) = (game.World.Container.Resolve<CurrencyService>(), game.World.Container.Resolve<EquipmentService>());
        foreach (var id in currencies.Configs.Keys.Where(id => id != Energy))
            currencies.Add(id, random.Next(3000));
        foreach (var id in equipment.Configs.Keys)
        {
            // Between none and four pieces of each item are added, so some items may be missing
            // and others owned several times.
            for (var count = random.Next(5); count > 0; count--)
                equipment.Add(id);
        }

        game.World.Container.Resolve<CampaignService>().UpdateProgress(random.Next(4));
    }

    /// <summary>Taps a random control, or turns the wheel at a random place. Battles are left at once.</summary>
    private static void Tap(TestGame game, Random random)
    {
        var targets = new List<UiRect>();
        // The test also assigns targets. While a battle is on, it stops before the assignment, so
        // the branch for battles has to come first and leave targets alone.
        game.RunUntil(() => game.IsPlaying || (targets = FindTargets(game)).Count > 0, "something can be pressed");
        if (game.IsPlaying)
        {
            game.LeaveBattle();
            game.RunUntilScreen<UIMainScreen>();
        }
        else if (random.Next(8) == 0)
        {
            // One step in eight scrolls. Both factors lie between 0 and 1, so the place is on the
            // screen: 0.5 and 0.5 give its centre.
            var place = game.World.Canvases.ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());
            game.World.Pointers.Scroll(place, new Vector2(random.Next(-900, 900), random.Next(-900, 900)));
        }
        else
        {
            game.World.Pointers.Tap(targets[random.Next(targets.Count)]);
        }

        // Waits of 1, 10 and 60 ticks are equally likely, so some taps come while the last one may
        // still be taking effect.
        game.RunTicks(random.Next(3) switch { 0 => 1, 1 => 10, _ => 60 });
    }

    private static void GoHome(TestGame game, Random random)
    {
        // The main screen alone is not enough: a window may lie over it, and then the pointer
        // doesn't reach the heroes button.
        for (var taps = 0; game.Screen is not UIMainScreen menu || !game.World.Pointers.Reaches((UiRect)menu.HeroesButton.Transform); taps++)
        {
            // Sixty rounds of 30 ticks are allowed; after that the player counts as lost, and the
            // message names the screen that holds him.
            Assert.True(taps < 60, $"There is no way from {game.Screen?.GetType().Name} back to the free menu.");
            if (game.IsPlaying)
                game.LeaveBattle();
            // An exit is preferred to a random control. If nothing can be pressed, the round just
            // waits for its 30 ticks.
            var targets = FindTargets(game);
            // Some windows can only be closed by one of their answers.
            if (targets.Count > 0)
                game.World.Pointers.Tap(targets.Find(IsExit) ?? targets[random.Next(targets.Count)]);
            game.RunTicks(30);
        }
    }

    private static bool IsExit(UiRect target) => target.Get<UICloseModalByButton>() is not null || target.Get<UIShowPreviousButton>() is not null;

    /// <summary>
    /// Several click handlers can sit on one transform, so duplicates are removed to give each
    /// control the same chance. What the pointer can't reach is left out.
    /// </summary>
    private static List<UiRect> FindTargets(TestGame game) =>
        [.. game.World.Scenes.All<IClick>().Select(click => (UiRect)((SceneComponent)click).Transform).Distinct().Where(game.World.Pointers.Reaches)];

    /// <summary>
    /// Equipment and heroes go into one sequence, as _items holds the ids of both.
    /// </summary>
    private static IEnumerable<string> ItemsOf(TestGame game) => game.World.Container.Resolve<EquipmentService>().GetAll().Select(item => item.Id)
        .Concat(game.World.Container.Resolve<HeroService>().GetAll().Select(hero => hero.Id));

    private void Follow(TestGame game)
    {
        var (currencies, equipment) = (game.World.Container.Resolve<CurrencyService>(), game.World.Container.Resolve<EquipmentService>());
        foreach (var currency in currencies.GetAll())
            _balances[currency.Id] = currency.Count;
        // A currency that was not listed at the start counts from zero.
        currencies.Added += (id, count) => _balances[id] = _balances.GetValueOrDefault(id) + count;
        // Deducting a currency that is not in the copy throws, because the indexer has to read the
        // old balance first.
        currencies.Deducted += (id, count) => _balances[id] -= count;
        _items.UnionWith(ItemsOf(game));
        equipment.Added += id => _items.Add(id);
        equipment.Deleted += id => _items.Remove(id);
        game.World.Container.Resolve<HeroService>().Added += id => _items.Add(id);
    }

    /// <summary>
    /// Runs through the currencies of the copy, so one that no event has announced is not looked
    /// at.
    /// </summary>
    private void Compare(TestGame game, string when)
    {
        var currencies = game.World.Container.Resolve<CurrencyService>();
        foreach (var (id, count) in _balances)
        {
            // Energy is refilled by itself.
            if (id != Energy)
                Assert.True(count >= 0 && count == currencies.Get(id).Count, $"{id} is {currencies.Get(id).Count} in place of {count} {when}.");
        }

        Assert.True(_items.SetEquals(ItemsOf(game)), $"Items were lost or doubled {when}.");
    }
}
