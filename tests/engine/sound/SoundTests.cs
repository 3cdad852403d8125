/*
 * Checks that a sound's playing time ignores the game's speed and that mixer levels are in
 * decibels.
 */
namespace Engine.Tests;

public sealed class SoundTests
{
    [Fact]
    public void PlaysForTheClipsLengthInRealTimeAndStartsAnewWhenAsked()
    {
        using var world = new World();
        var source = new SceneObject(world, "o").Add<SoundSource>();
        source.Clip = new SoundClip([], 0.5f);
        world.Clock.Scale = 0;
        source.Play();
        world.Tick(0.4f);
        // Starts the 0.5 second clip again at 0.4, so at 0.8 it is still playing and ends after
        // 0.9.
        source.Play();
        world.Tick(0.4f);
        Assert.Equal((true, 2), (source.IsPlaying, source.Starts));
        world.Tick(0.2f);
        world.Tick(0.1f);
        Assert.False(source.IsPlaying);
        world.Mixer.Set(Mixer.Effects, -20);
        // -20 decibels are a factor of 10^(-20/20) = 0.1.
        Assert.Equal(0.1f, world.Mixer.Gain(source.Group), 1e-5f);
    }
}
