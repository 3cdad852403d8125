namespace Engine;

/// <summary>The machine on which the program runs: its screen, its system and its abilities.</summary>
public interface IDevice
{
    /// <summary>Used if the density of the screen is unknown.</summary>
    const float UsualDotsPerInch = 160;

    /// <summary>In pixels. A minimised window keeps its last size, because layouts divide by it.</summary>
    int Width { get; }

    int Height { get; }

    /// <summary>The part of the screen without cut-outs and round corners, in pixels, with y pointing up.</summary>
    Rect SafeArea { get; }

    /// <summary>Never 0: drags are measured in inches.</summary>
    float DotsPerInch { get; }

    /// <summary>Whether there is a touch screen, or a mouse that replaces one.</summary>
    bool HasTouch { get; }

    /// <summary>Whether there is any network, not whether a certain server answers.</summary>
    bool IsOnline { get; }

    string Name { get; }

    /// <summary>The name and version of the operating system. On Android, it contains "API-" and the level.</summary>
    string SystemText { get; }

    /// <summary>The language of the player's system, in two letters: "en", "de".</summary>
    string Language { get; }

    /// <summary>
    /// The label of the key that has this letter on an American keyboard, because the game identifies keys by their
    /// position. Null if the system doesn't say, or if the label is no Latin letter or sign.
    /// </summary>
    char? LetterOnKey(char letter);

    string ApplicationVersion { get; }

    /// <summary>The command line; the first is the path of the program.</summary>
    IReadOnlyList<string> Arguments { get; }

    /// <summary>Whether the game runs inside a tool for making it.</summary>
    bool IsEditor { get; }

    /// <summary>Whether this is a build for developers.</summary>
    bool IsDebug { get; }

    bool IsMobile { get; }
    bool IsAndroid { get; }

    /// <summary>The number of frames per second, with or without a window.</summary>
    int TargetFrameRate { get; set; }

    /// <summary>Keeps the screen from going dark while nobody touches anything.</summary>
    bool KeepAwake { get; set; }

    /// <summary>Delays garbage collections, which stop the game. Switched on for a battle, and off after it.</summary>
    bool KeepSmooth { get; set; }

    string Clipboard { get; set; }

    /// <summary>Gives access to the classes of a phone's system; null on a desktop.</summary>
    IHandheldBridge? Handheld { get; }

    /// <summary>Shows a page in the player's browser. Game code calls <see cref="DeviceExtensions.OpenAddress"/>.</summary>
    void Browse(Uri page);

    bool HasPermission(string name);

    /// <summary>Asks the player for all of them; each answer comes on the loop, maybe long after.</summary>
    void RequestPermissions(IReadOnlyList<string> names, Action<string, PermissionAnswer> answered);

    /// <summary>The answer comes on the loop, late or never.</summary>
    void RequestAdvertisingId(Action<string> answered);

    /// <summary>The short vibration that every phone supports.</summary>
    void Vibrate();
}
