namespace Engine;

/// <summary>The machine that the program runs on: its screen, its abilities, what it offers besides.</summary>
public interface IDevice
{
    /// <summary>Assumed for a screen that doesn't tell its density.</summary>
    const float UsualDotsPerInch = 160;

    /// <summary>Pixels; a minimised window keeps its last size, for layouts divide by it.</summary>
    int Width { get; }

    int Height { get; }

    /// <summary>The part without cut-outs and round corners, in pixels, y up.</summary>
    Rect SafeArea { get; }

    /// <summary>Never 0: drags are measured in inches.</summary>
    float DotsPerInch { get; }

    /// <summary>Whether there is a touch screen, or a mouse that replaces one.</summary>
    bool HasTouch { get; }

    /// <summary>Whether there is any network, not whether a certain server answers.</summary>
    bool IsOnline { get; }

    string Name { get; }

    /// <summary>The operating system in its own words. On Android "API-" and the level are in it.</summary>
    string SystemText { get; }

    /// <summary>What the player's system speaks, in two letters: "en", "de".</summary>
    string Language { get; }

    /// <summary>
    /// What stands on the key that has this letter on an American keyboard: the game takes keys by their place. Null where
    /// the system does not tell, or where it is no Latin letter or sign.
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

    /// <summary>Frames a second that the loop keeps to, with a window or without.</summary>
    int TargetFrameRate { get; set; }

    /// <summary>Keeps the screen from going dark while nobody touches anything.</summary>
    bool KeepAwake { get; set; }

    /// <summary>Delays garbage collections, which stop the game. Switched on for a battle, and off after it.</summary>
    bool KeepSmooth { get; set; }

    string Clipboard { get; set; }

    /// <summary>The way to a phone's own classes; none on a desktop.</summary>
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
