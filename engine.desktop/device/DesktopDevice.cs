using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Reflection;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The computer on which the program runs. The window sets the size of the screen and the clipboard; without a window,
/// there is an invisible screen.
/// </summary>
/// <param name="application">The name of the player's data folder.</param>
public sealed class DesktopDevice(string application) : IDevice
{
    /// <summary>Enough for seven minutes: a full battle with its drawing takes less than half a megabyte a second.</summary>
    private const long BytesWithoutCollection = 200_000_000;

    private readonly Remembered<bool> _isNetworkUp = new(NetworkInterface.GetIsNetworkAvailable);
    private readonly Remembered<Dictionary<char, char>> _lettersOnKeys = new(KeyLetters.Find);
    private string _clipboard = "";

    public int Width { get; private set; } = 1920;
    public int Height { get; private set; } = 1080;
    public Rect SafeArea => new(0, 0, Width, Height);
    public float DotsPerInch { get; private set; } = IDevice.UsualDotsPerInch;

    /// <summary>The mouse replaces a finger.</summary>
    public bool HasTouch => true;

    /// <summary>Set when all online services are on this machine: then the player needs no network.</summary>
    public bool ServicesAreLocal { get; init; }

    public bool IsOnline => ServicesAreLocal || _isNetworkUp.Value;

    public string Name => Environment.MachineName;
    public string SystemText => RuntimeInformation.OSDescription;
    public string Language { get; } = SystemLanguage.Find();
    public string ApplicationVersion { get; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
    public IReadOnlyList<string> Arguments { get; } = Environment.GetCommandLineArgs();
    public bool IsEditor => false;

#if DEBUG
    public bool IsDebug => true;
#else
    public bool IsDebug => false;
#endif

    public bool IsMobile => false;
    public bool IsAndroid => false;
    public int TargetFrameRate { get; set; } = 60;
    public bool KeepAwake { get; set; }

    /// <summary>Becomes false when a battle has used up the memory set aside for it, and garbage collections start again.</summary>
    public bool KeepSmooth
    {
        get => GCSettings.LatencyMode == GCLatencyMode.NoGCRegion;
        set
        {
            if (value == KeepSmooth)
                return;
            try
            {
                if (value)
                    GC.TryStartNoGCRegion(BytesWithoutCollection);
                else
                    GC.EndNoGCRegion();
            }
            catch (Exception error) when (error is InvalidOperationException or ArgumentOutOfRangeException)
            {
                // Another thread has just used up this memory, or the machine doesn't have that much.
            }
        }
    }

    public Func<string?>? ReadClipboard { get; set; }
    public Action<string>? WriteClipboard { get; set; }

    public string Clipboard
    {
        get => ReadClipboard is null ? _clipboard : ReadClipboard() ?? "";
        set
        {
            _clipboard = value;
            WriteClipboard?.Invoke(value);
        }
    }

    public IHandheldBridge? Handheld => null;

    /// <summary>The folder for the player's files. Code that writes there creates it.</summary>
    public string DataFolder { get; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), application);

    public char? LetterOnKey(char letter) => _lettersOnKeys.Value.TryGetValue(letter, out var other) ? other : null;

    /// <summary>Sets the size of the window in pixels. A minimised window has none, which is ignored.</summary>
    public void SetScreen(int width, int height, float dotsPerInch)
    {
        if (width <= 0 || height <= 0)
            return;
        (Width, Height) = (width, height);
        DotsPerInch = dotsPerInch > 0 ? dotsPerInch : IDevice.UsualDotsPerInch;
    }

    public void Browse(Uri page)
    {
        using var browser = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
    }

    public bool HasPermission(string name) => true;

    public void RequestPermissions(IReadOnlyList<string> names, Action<string, PermissionAnswer> answered)
    {
        foreach (var name in names)
            answered(name, PermissionAnswer.Granted);
    }

    /// <summary>Desktops have none, so no answer ever comes.</summary>
    public void RequestAdvertisingId(Action<string> answered)
    {
    }

    public void Vibrate()
    {
    }
}
