namespace Engine.Desktop.Tests;

/// <summary>A test that plays sounds: only where a sound device was made for it, never through a developer's loudspeakers.</summary>
public sealed class SoundDeviceFactAttribute : FactAttribute
{
    public SoundDeviceFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("ALSA_CONFIG_PATH") is null)
            Skip = "test.sh brings the sound device.";
    }
}
