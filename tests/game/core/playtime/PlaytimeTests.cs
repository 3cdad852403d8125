/*
 * Ticks a world and checks what the playtime and start-count services leave in its saved
 * preferences. The stored playtime may lag behind the live one, which counts on from the stored
 * 100 seconds. Starts are saved as they are tracked.
 */
namespace Vortane.Infrastructure.Tests;

public class PlaytimeTests
{
    [Theory]
    [InlineData("the first save", 10.5, 0, 110)]
    [InlineData("between two saves", 19, 0, 110)]
    [InlineData("the end saves too", 30, 1, 130)]
    public void StoredPlaytime(string why, float seconds, int quits, float expected)
    {
        using var world = new World();
        var store = new PreferencesLocalDataProvider(world);
        store.Set("Playtime", new PlaytimeData { playtime = 100 });
        using var entered = world.Enter();
        var service = new PlaytimeService(store, world);
        // At 19 s the store still holds about 110, while the service already reports 119. Quitting
        // at 30 s stores the full 130.
        for (var passed = 0f; passed < seconds; passed += 0.25f)
            world.Tick(0.25f);
        if (quits > 0)
            world.Quit();
        var stored = store.Get<PlaytimeData>("Playtime")!.playtime;
        Assert.True(Math.Abs(expected - stored) < 0.5f, $"{why}: {stored}");
        Assert.Equal(100 + seconds, service.GetPlayTimeWithoutNotify(), 0.3f);
    }

    [Fact]
    public void StartsAreCounted()
    {
        using var world = new World();
        var service = new ClientMetaDataService(new PreferencesLocalDataProvider(world));
        Assert.Equal(0, service.GetData().StartsCount);
        // Reading yields a record with 0 starts but writes nothing.
        Assert.False(world.Saved.Has("ClientMetaData"));
        service.TrackClientStart();
        service.TrackClientStart();
        Assert.Equal("""{"StartsCount":2}""", world.Saved.GetText("ClientMetaData"));
    }
}
