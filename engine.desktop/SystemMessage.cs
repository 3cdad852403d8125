using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Shows the player a message in a window of the system, for programs without a window of their own.</summary>
public static class SystemMessage
{
    private const uint Error = 0x10, InFront = 0x10000;

    /// <summary>Returns when the player has read it. A program that was started from a terminal writes there instead.</summary>
    public static void Show(string title, string text)
    {
        if (OperatingSystem.IsWindows())
            _ = MessageBoxW(0, text, title, Error | InFront);
        else if (!Console.IsErrorRedirected)
            return;
        else if (OperatingSystem.IsMacOS())
            TryRun("osascript", "-e", "on run argv", "-e", "display alert (item 1 of argv) message (item 2 of argv) as critical", "-e", "end run", title, text);
        else if (!TryRun("zenity", "--error", "--no-markup", "--title", title, "--text", text))
            TryRun("kdialog", "--title", title, "--error", text);
    }

    private static bool TryRun(string program, params string[] arguments)
    {
        try
        {
            using var run = Process.Start(program, arguments);
            run.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            // Not every system has it.
            return false;
        }
    }

    [DllImport("user32.dll", CharSet = CharSet.Unicode)]
    private static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
