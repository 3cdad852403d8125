using Engine;

namespace Corestone.Runtime;

/// <summary>Information that only Android phones have. Each value is queried once.</summary>
public static class AndroidHelper
{
    /// <summary>
    /// The value for an unknown API level: the device is no Android phone, or its system doesn't report the level.
    /// </summary>
    public const int BadSdkVersion = -268_435_455;

    private const string CurrentActivityFieldName = "currentActivity";
    private const string LevelMark = "API-";

    /// <summary>The API level of the phone's system.</summary>
    public static int SdkVersion => World.Current.Slot<Known>().SdkVersion ??= GetSdkVersion();

    /// <summary>The phone's object for the program's visible window.</summary>
    public static object CurrentActivity => World.Current.Slot<Known>().CurrentActivity ??= Bridge.GetField(CurrentActivityFieldName)
        ?? throw new InvalidOperationException("The phone shows no activity yet.");

    /// <summary>Calls the phone's own classes.</summary>
    public static IHandheldBridge Bridge => World.Current.Device.Handheld
        ?? throw new InvalidOperationException("This device has no Android classes to call. Ask for its level first.");

    private static int GetSdkVersion()
    {
        var device = World.Current.Device;
        var mark = device.SystemText.IndexOf(LevelMark, StringComparison.OrdinalIgnoreCase);
        if (!device.IsAndroid || mark < 0)
            return BadSdkVersion;
        var digits = device.SystemText.AsSpan(mark + LevelMark.Length);
        return int.TryParse(digits[..Math.Min(digits.Length, 2)], out var level) ? level : BadSdkVersion;
    }

    private sealed class Known
    {
        public int? SdkVersion;
        public object? CurrentActivity;
    }
}
