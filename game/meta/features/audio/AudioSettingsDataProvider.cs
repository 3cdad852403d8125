/*
 * Keeps the settings for music and effects as two JSON texts in the saved values, so that each can
 * be written without the other. Both getters go through GetSettings, which logs an unreadable text
 * and returns null, leaving the choice of defaults to the caller.
 */
using System.Text.Json;

namespace Vortane.Meta.Features.Audio.Data;

/// <summary>The stored settings of a channel.</summary>
public readonly record struct AudioChannelSettingsEntity(float Volume, bool Mute);

public sealed class AudioSettingsDataProvider(SavedValues saved)
{
    private const string MusicSettingsKey = "MusicSettings";
    private const string SfxSettingsKey = "SfxSettings";

    private readonly ILogger _logger = LoggerFactory.CreateLogger<AudioSettingsDataProvider>();

    public AudioChannelSettingsEntity? GetMusicSettings() => GetSettings(MusicSettingsKey);

    public AudioChannelSettingsEntity? GetSfxSettings() => GetSettings(SfxSettingsKey);

    public void SetMusicSettings(AudioChannelSettingsEntity entity) => saved.Set(MusicSettingsKey, Json.Write(entity));

    public void SetSfxSettings(AudioChannelSettingsEntity entity) => saved.Set(SfxSettingsKey, Json.Write(entity));

    private AudioChannelSettingsEntity? GetSettings(string key)
    {
        // Read before the try block, because the catch block logs the text too.
        var text = saved.GetText(key);
        try
        {
            // The nullable type lets a JSON null come back as null; the plain struct would mean
            // volume 0.
            return Json.Read<AudioChannelSettingsEntity?>(text);
        }
        catch (JsonException failure)
        {
            // Only a JsonException ends here; any other failure reaches the caller.
            _logger.LogError($"An exception occured while trying to deserialize '{key}'");
            _logger.LogError($"JSON:\n{text}");
            _logger.LogException(failure, LogLevel.Error);
            return null;
        }
    }
}
