/*
 * Plays clips through the sound card and listens to the final mix with a callback that Raylib
 * calls for each buffer. One test proves that every piece of music is decoded properly and goes on
 * after its end; the other that a click needs just one update of the output. Both wait for the
 * device first and attach the listener only then, and they detach the same delegate afterwards.
 */
using Gallery;
using Raylib_cs;

namespace Engine.Desktop.Tests;

/// <summary>With a real sound device of the library, but one that discards all sound at once: test.sh provides it.</summary>
public sealed class SoundCardTests
{
    [SoundDeviceFact]
    public void EveryPiecePlaysOnPastItsLoopAsItWasMade()
    {
        using var world = new World(new WorldSettings { Content = GalleryContent.Open() });
        using var card = new SoundCard();
        using var output = new SoundOutput(world, card);
        var source = new SceneObject(world, "Music").Add<SoundSource>();
        source.Loop = true;
        var (heard, loudest) = (0, 0f);
        AudioCallback<float> listen = buffer =>
        {
            foreach (var sample in buffer)
            {
                // Silence isn't counted, so a piece that has stopped can't reach the goal.
                heard += sample == 0 ? 0 : 1;
                loudest = Math.Max(loudest, Math.Abs(sample));
            }
        };
        Assert.True(SpinWait.SpinUntil(() => Raylib.IsAudioDeviceReady(), TimeSpan.FromSeconds(20)), "no sound device");
        Raylib.AttachAudioMixedProcessor(listen);
        foreach (var name in world.Content.Addresses.Where(address => address.StartsWith("sounds/music/", StringComparison.Ordinal)))
        {
            source.Clip = world.Content.LoadNow<SoundClip>(name);
            (heard, loudest) = (0, 0);
            source.Play();
            // A fifth more than one pass holds, at 44100 samples a second in two channels, so it
            // can't be reached without looping. Ten seconds of music need 1,058,400 samples.
            var enough = source.Clip.Length * 1.2f * 44100 * 2;
            // The output is updated in the condition itself, because the music has to be fed while
            // the test waits.
            Assert.True(SpinWait.SpinUntil(() => Listens(output) && heard > enough, TimeSpan.FromSeconds(60)), $"{name} stops after {heard} samples");
            // Music is far quieter than battle sounds. Decoded wrongly, it is noise at full volume.
            Assert.True(loudest is > 0.05f and < 0.4f, $"{name} is as loud as {loudest}");
        }

        Raylib.DetachAudioMixedProcessor(listen);
    }

    [SoundDeviceFact]
    public void AFirstClickIsHeardBeforeTheNextFrame()
    {
        using var world = new World(new WorldSettings { Content = GalleryContent.Open() });
        using var card = new SoundCard();
        using var output = new SoundOutput(world, card);
        var source = new SceneObject(world, "Button").Add<SoundSource>();
        source.Clip = world.Content.LoadNow<SoundClip>("sounds/interface/press");
        var isHeard = false;
        // Once true it stays true, even if silent buffers follow the click.
        AudioCallback<float> listen = buffer => isHeard |= buffer.ContainsAnyExcept(0);
        // The card is updated until it reports that it is ready; a click played earlier could go
        // unheard.
        Assert.True(SpinWait.SpinUntil(card.Update, TimeSpan.FromSeconds(20)), "no sound device");
        Raylib.AttachAudioMixedProcessor(listen);
        source.Play();
        // The only update after the click. The wait below makes no other, so the sound can't owe
        // anything to a later frame.
        output.Update();
        SpinWait.SpinUntil(() => isHeard, TimeSpan.FromSeconds(5));
        // Comes before the assertion, so the listener is removed even if nothing was heard.
        Raylib.DetachAudioMixedProcessor(listen);
        Assert.True(isHeard);
    }

    /// <summary>
    /// Returns true so that it can stand before the real condition of a wait and run at every
    /// attempt.
    /// </summary>
    private static bool Listens(SoundOutput output)
    {
        output.Update();
        return true;
    }
}
