namespace Vortane.Meta.Features.Audio.Model;

/// <summary>The player's volumes, and which of them have to be written.</summary>
public sealed class AudioSettingsModel
{
    public AudioChannelSettings MusicSettings { get; set; }
    public AudioChannelSettings SfxSettings { get; set; }
    public bool IsMusicDirty { get; set; }
    public bool IsSfxDirty { get; set; }
}
