namespace Engine;

/// <summary>The volumes of groups of sounds, in decibels: 0 is as recorded, -200 is silence.</summary>
public sealed class Mixer
{
    public const string Effects = "SfxVolume";
    public const string Music = "MusicVolume";

    private readonly Dictionary<string, float> _decibels = [];

    internal Roll<SoundSource> Sources { get; } = new();

    public void Set(string group, float decibels) => _decibels[group] = decibels;

    public float Get(string group) => _decibels.GetValueOrDefault(group);

    /// <summary>The factor for the volume of a sound in this group.</summary>
    public float Gain(string group) => MathF.Pow(10, Get(group) / 20);
}
