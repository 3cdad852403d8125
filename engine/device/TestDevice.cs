/*
 * Keeps the whole machine in memory. A test prepares answers in LettersOnKeys, Permissions and
 * AdvertisingId, runs the code, then looks at BrowsedPages, Vibrations and GrantedPermissions.
 * Requests are answered before the call returns, not later on a loop.
 */
namespace Engine;

/// <summary>A device whose properties tests can set. It shows nothing, but records what it was asked to do.</summary>
public sealed class TestDevice : IDevice
{
    /// <summary>
    /// Null until a test sets SafeArea. Until then the area follows Width and Height; afterwards it
    /// stays fixed when they change.
    /// </summary>
    private Rect? _safeArea;

    public int Width { get; set; } = 1920;
    public int Height { get; set; } = 1080;

    /// <summary>By default, the whole screen.</summary>
    public Rect SafeArea
    {
        get => _safeArea ?? new Rect(0, 0, Width, Height);
        set => _safeArea = value;
    }

    public float DotsPerInch
    {
        // Unset, zero and negative values all give 160, which keeps the promise that it is never
        // 0.
        get => field > 0 ? field : IDevice.UsualDotsPerInch;
        set;
    }

    public bool HasTouch { get; set; } = true;
    public bool IsOnline { get; set; } = true;
    public string Name { get; set; } = "Test";
    public string SystemText { get; set; } = "Test";
    public string Language { get; set; } = "en";
    public string ApplicationVersion { get; set; } = "0.0.0";
    /// <summary>
    /// The first entry stands for the program's path, and Option skips it, so tests put options
    /// after it.
    /// </summary>
    public IReadOnlyList<string> Arguments { get; set; } = ["test"];
    public bool IsEditor { get; set; }
    public bool IsDebug { get; set; }
    public bool IsMobile { get; set; }
    public bool IsAndroid { get; set; }
    public int TargetFrameRate { get; set; } = 60;
    public bool KeepAwake { get; set; }
    public bool KeepSmooth { get; set; }
    public string Clipboard { get; set; } = "";
    public IHandheldBridge? Handheld { get; set; }

    /// <summary>The labels of keys that differ from those on an American keyboard.</summary>
    public Dictionary<char, char> LettersOnKeys { get; } = [];

    /// <summary>
    /// While this is null, a request is never answered.
    /// </summary>
    public string? AdvertisingId { get; set; }

    /// <summary>The answers to requests for permissions. Those not listed here are granted.</summary>
    public Dictionary<string, PermissionAnswer> Permissions { get; } = [];

    /// <summary>
    /// HasPermission looks only here, not in Permissions. Tests can add names to grant them without
    /// a request.
    /// </summary>
    public HashSet<string> GrantedPermissions { get; } = [];
    public List<Uri> BrowsedPages { get; } = [];
    public int Vibrations { get; private set; }

    public char? LetterOnKey(char letter) => LettersOnKeys.TryGetValue(letter, out var other) ? other : null;

    public void Browse(Uri page) => BrowsedPages.Add(page);

    public bool HasPermission(string name) => GrantedPermissions.Contains(name);

    public void RequestPermissions(IReadOnlyList<string> names, Action<string, PermissionAnswer> answered)
    {
        foreach (var name in names)
        {
            var answer = Permissions.GetValueOrDefault(name, PermissionAnswer.Granted);
            // Recorded before the callback, so HasPermission is already true inside it. A denial
            // doesn't take back an earlier grant.
            if (answer == PermissionAnswer.Granted)
                GrantedPermissions.Add(name);
            answered(name, answer);
        }
    }

    public void RequestAdvertisingId(Action<string> answered)
    {
        if (AdvertisingId is not null)
            answered(AdvertisingId);
    }

    public void Vibrate() => Vibrations++;
}
