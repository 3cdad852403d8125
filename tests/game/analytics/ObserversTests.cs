/*
 * Plays a game in the menu and compares the analytics events in its log with the expected lines.
 * TakeEvents hands out only what was logged since its last call, so a test first takes the events
 * of the start and then acts inside the game's Run. The position in the log belongs to the
 * instance, which xUnit creates anew for each test.
 */
using System.Text.RegularExpressions;

namespace Vortane.Tests;

/// <summary>What the analytics services are told while the player is in the menu.</summary>
public sealed class ObserversTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void CurrenciesAreReportedWithThePlacementThatWasNamedRightBefore()
    {
        // The playtime and whatever follows it are cut off, so the comparison doesn't depend on
        // them.
        Assert.Equal(["GameStarted arenaId: 0 waveNumber: 0", "game.funnel step: splashscreen action: show", "game.funnel step: main_menu action: show"], TakeEvents().Select(line => line.Split(" playtime")[0]));
        var (currencies, placements) = (Get<CurrencyService>(), Get<CurrencyPlacements>());
        _game.Run(() =>
        {
            // No placement is named yet, so no event is expected for this.
            currencies.Add("SOFT_CURRENCY", 1);
            placements.RegisterPlacement("profile");
            // The later name replaces the earlier: the spending below is reported with "revive".
            placements.RegisterPlacement("revive");
            currencies.Deduct("HARD_CURRENCY", 15);
            // Keys are not reported, but their change uses up the placement.
            placements.RegisterPlacement("mission");
            currencies.Add("silver-key", 1);
            currencies.Add("SOFT_CURRENCY", 1);
        });
        Assert.Equal(["ad.hard.spend ID: revive MissionID: 0 Wave: 3 Amount: 15"], TakeEvents());
    }

    [Fact]
    public void AStartThatIsRepeatedCountsNothingTwice()
    {
        _game.Run(() => Get<AnalyticsInitializer>().InitializeAsync().Forget());
        // The repeated start gets a few ticks to go on before its events are discarded.
        _game.RunTicks(5);
        TakeEvents();
        _game.Run(() =>
        {
            Get<HeroService>().Add("boje");
            // A hero who is already there gives no second event. Observers subscribed twice would
            // show up as doubled lines.
            Get<HeroService>().Add("boje");
            Get<EquipmentSlotService>().Upgrade(EquipmentType.Head);
        });
        Assert.Equal(["HeroReceived heroId: boje arenaId: 0 waveNumber: 0", "EquipmentSlotLevelUp equipmentId: Head level: 1 arenaId: 0 waveNumber: 0"], TakeEvents());
    }

    private int _read;

    /// <summary>The events that were logged since the last call.</summary>
    private string[] TakeEvents()
    {
        var lines = _game.Log.Skip(_read).Select(entry => Regex.Match(entry.ToString(), "Analytics event '(.*)' with parameters: ([^|]*)")).Where(match => match.Success).ToArray();
        _read = _game.Log.Count;
        // Strips the numbering of the parameters: "1) heroId: boje 2) arenaId: 0" becomes "heroId:
        // boje arenaId: 0".
        return [.. lines.Select(match => $"{match.Groups[1]} {Regex.Replace(match.Groups[2].Value, @"\d+\) ", "").Trim()}")];
    }

    private T Get<T>() where T : class => _game.World.Container.Resolve<T>();
}
