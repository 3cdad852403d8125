using Vortane.Core.Client.Audio;

namespace Vortane.Core;

/// <summary>Everything as loud as it was made.</summary>
public sealed class AudioSettingsInitializer(AudioService audioService)
{
    public void Initialize() => audioService.SfxVolume = audioService.MusicVolume = 1;
}
