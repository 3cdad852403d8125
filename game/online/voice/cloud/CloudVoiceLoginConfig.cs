namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>How often a failed login is tried again.</summary>
public sealed class CloudVoiceLoginConfig
{
    /// <summary>Seconds between two tries.</summary>
    [Authored] public float RepetitionInterval = 60;

    /// <summary>A negative count means: until it succeeds.</summary>
    [Authored] public int RepetitionCount;
}
