namespace Engine.Desktop.Tests;

/// <summary>A test that plays sounds: it only runs with a sound device made for tests, never on a developer's speakers.</summary>
public sealed class SoundDeviceFactAttribute : FactAttribute
{
    public SoundDeviceFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("ALSA_CONFIG_PATH") is null)
            Skip = "test.sh brings the sound device.";
    }
}
