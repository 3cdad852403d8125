/*
 * Runs the game's audio service in a world of its own and checks the mixer's levels, the change
 * from one piece of music to the next and the sharing of a fixed set of sources among effects.
 * Time passes only through Run, and the sources count their starts, which tells a clip that plays
 * on from one that began again.
 */
namespace Vortane.Core.Client.Audio.Tests;

public sealed class AudioServiceTests : IDisposable
{
    private readonly World _world = new();
    private readonly AudioService _audio;

    /// <summary>
    /// The loaded service is copied into this world, so volumes and clips set by one test do not
    /// reach the next.
    /// </summary>
    public AudioServiceTests() => _audio = _world.Copy(GameContent.All.LoadNow<AudioService>("audio"));

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("as made", 1, false, 0)]
    [InlineData("above the end", 3, false, 0)]
    [InlineData("the middle", 0.5f, false, -15.05f)]
    [InlineData("silence", 0, false, -200)]
    [InlineData("muted", 1, true, -200)]
    public void Loudness(string why, float volume, bool isMuted, float decibels)
    {
        _audio.SfxVolume = _audio.MusicVolume = volume;
        // Muting first makes the next line a real change in the rows with sound, so the volume
        // must survive being muted. Half volume gives 50 * log10(0.5) = -15.05 dB, and 3 is held
        // to 1.
        _audio.IsSfxMuted = _audio.IsMusicMuted = true;
        _audio.IsSfxMuted = _audio.IsMusicMuted = isMuted;
        foreach (var group in (string[])[Mixer.Effects, Mixer.Music])
            Assert.True(MathF.Abs(_world.Mixer.Get(group) - decibels) < 0.01f, $"{why}: {group} is at {_world.Mixer.Get(group)} dB");
    }

    [Fact]
    public void OneLoopGivesWayToTheNext()
    {
        var source = _audio.Music.Get<SoundSource>()!;
        SoundClip menu = Clip(), battle = Clip(), victory = Clip();
        _audio.Music.Play(menu);
        Assert.Equal((menu, true, 1), (source.Clip, source.IsPlaying, source.Starts));
        _audio.Music.Play(menu);
        Run(0.5f);
        Assert.Equal((menu, 1), (source.Clip, source.Starts));

        _audio.Music.Play(battle);
        Run(0.5f);
        Assert.InRange(source.Volume, 0.4f, 0.6f);
        // The last request counts, and the fade continues from its current volume.
        _audio.Music.Play(victory);
        Run(0.6f);
        // Only two starts, menu and victory: the battle's clip was replaced before the fade-out
        // had ended.
        Assert.Equal((victory, 1f, 2), (source.Clip, source.Volume, source.Starts));

        // A battle that ends in its first second must not stop the music of the menu.
        _audio.Music.Play(battle);
        Run(0.5f);
        _audio.Music.Play(victory);
        Run(0.6f);
        // Asking for the clip that is still fading out brings its volume back without another
        // start.
        Assert.Equal((victory, 1f, 2), (source.Clip, source.Volume, source.Starts));
    }

    [Fact]
    public void OneSoundTooManyCutsOffTheOldest()
    {
        var sources = _audio.Fx.GetAllBelow<SoundSource>();
        // The loop plays one sound more than there are sources, so the first source has to start
        // twice.
        for (var i = 0; i <= sources.Count; i++)
            _audio.Fx.Play(Clip());
        Assert.Equal([2, .. Enumerable.Repeat(1, sources.Count - 1)], sources.Select(source => source.Starts));
    }

    private static SoundClip Clip() => new([], 100);

    private void Run(float seconds)
    {
        // Music fades while the game is paused, too.
        _world.Clock.Scale = 0;
        _world.RunTicks((int)MathF.Round(seconds * 60));
    }
}
