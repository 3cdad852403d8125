namespace Vortane.Meta.Features.Audio.Model;

/// <summary>How loud the player wants it, and what of that is still to be written.</summary>
public sealed class AudioSettingsModel
{
    public AudioChannelSettings MusicSettings { get; set; }
    public AudioChannelSettings SfxSettings { get; set; }
    public bool IsMusicDirty { get; set; }
    public bool IsSfxDirty { get; set; }
}
