using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Determines the language of the system. The runtime can't, because it contains no cultures.</summary>
internal static partial class SystemLanguage
{
    private const int LongestName = 85;

    /// <summary>In two letters, or empty when the system does not say.</summary>
    public static string Find()
    {
        var name = OperatingSystem.IsWindows() ? AskWindows() : AskEnvironment() ?? (OperatingSystem.IsMacOS() ? AskMac() : "");
        return name.Length >= 2 ? name[..2].ToLowerInvariant() : "";
    }

    /// <summary>"de_DE.UTF-8"; the first of the three that is set counts. A "C" says nothing.</summary>
    private static string? AskEnvironment() => new[] { "LC_ALL", "LC_MESSAGES", "LANG" }
        .Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value)) is { } name && name[0] != 'C' ? name : null;

    private static string AskWindows()
    {
        Span<ushort> name = stackalloc ushort[LongestName];
        return GetUserDefaultLocaleName(ref name[0], LongestName) > 0 ? MemoryMarshal.Cast<ushort, char>(name).ToString() : "";
    }

    private static string AskMac()
    {
        try
        {
            using var asked = Process.Start(new ProcessStartInfo("defaults", "read -g AppleLocale") { RedirectStandardOutput = true })!;
            return asked.StandardOutput.ReadToEnd();
        }
        catch (Win32Exception)
        {
            // Without the tool the game speaks English.
            return "";
        }
    }

    [LibraryImport("kernel32.dll")]
    private static partial int GetUserDefaultLocaleName(ref ushort name, int length);
}
