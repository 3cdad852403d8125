/*
 * Checks a cache laid over a provider that keeps values as JSON text in the world's saved
 * preferences. Each test starts with an empty cache, and NewRun builds another over the same
 * preferences, as after a restart. A value the cache holds is returned without reading the text.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class LocalDataProviderTests : IDisposable
{
    private readonly World _world = new();
    private readonly LocalDataProviderCache _store;

    public LocalDataProviderTests() => _store = NewRun();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void RecordSurvivesARestart()
    {
        var record = new Record { Name = "Ada", Level = 3 };
        _store.Set("record", record);
        Assert.Same(record, _store.Get<Record>("record"));
        Assert.Equal("""{"Level":3,"Name":"Ada"}""", string.Join(',', _world.Saved.GetText("record")));
        // The new cache holds nothing, so the record is read from the text: equal by value, where
        // the old cache gave the same instance.
        Assert.Equal(record, NewRun().Get<Record>("record"));
    }

    [Fact]
    public void WhatIsNotStoredReadsAsNothing()
    {
        Assert.False(_store.TryGet<Record>("record", out _));
        Assert.Null(_store.Get<Record>("record"));
        // The Get above left its null in the cache, so the missing key now counts as found.
        Assert.True(_store.TryGet<Record>("record", out var nothing));
        Assert.Null(nothing);
        _world.Saved.Set("empty", "");
        Assert.Equal((true, 0), (_store.Contains("empty"), _store.Get<int>("empty")));
    }

    [Fact]
    public void UnreadableTextIsLoggedAndStays()
    {
        _world.Saved.Set("record", "{ broken");
        Assert.Null(_store.Get<Record>("record"));
        Assert.Contains("An exception occurred while trying to deserialize data '{ broken'", _world.Log.Lines[0]);
        Assert.Equal(2, _world.Log.Lines.Count);
        Assert.Equal("{ broken", _world.Saved.GetText("record"));
    }

    private LocalDataProviderCache NewRun() => new(new PreferencesLocalDataProvider(_world));

    private sealed record Record
    {
        public string Name = "";

        public int Level { get; set; }
    }
}
