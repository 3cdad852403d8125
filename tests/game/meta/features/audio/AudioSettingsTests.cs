/*
 * Checks that stored music settings are loaded, brought into the range 0 to 1 and written back,
 * and that an empty or damaged record gives full volume without mute. The record is put into the
 * profile before the player starts.
 */
namespace Vortane.Tests;

public sealed class AudioSettingsTests
{
    [Theory]
    [InlineData("""{"Volume":0.5,"Mute":true}""", 0.5f, true)]
    [InlineData("""{"Volume":1.5,"Mute":false}""", 1, false)]
    [InlineData("", 1, false)]
    [InlineData("{ damaged", 1, false)]
    public void AreAsThePlayerLeftThem(string stored, float volume, bool isMuted)
    {
        var profile = ProfileFile.InMemory();
        var saved = new SavedValues(profile);
        saved.Set("MusicSettings", stored);
        saved.Save();
        using var player = new TestPlayer(profile);
        // Announced for all four rows, though the first two are readable, so an announced error
        // need not occur.
        player.ExpectError("deserialize 'MusicSettings'");
        player.ExpectError("JSON:");
        player.ExpectError("'d' is an invalid start");
        player.Run(player.Get<AudioSettingsInitializer>().Initialize);
        var settings = player.Get<AudioSettingsService>();
        Assert.Equal(new AudioChannelSettings(volume, isMuted), settings.GetMusicSettings());
        player.Run(() => settings.SetMusicSettings(new AudioChannelSettings(-1, true)));
        player.Save();
        Assert.Equal("""{"Volume":0,"Mute":true}""", player.World.Saved.GetText("MusicSettings"));
    }
}
