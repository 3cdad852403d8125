using System.Runtime.InteropServices;

namespace App;

/// <summary>
/// On Windows the program has a window and no console. Without the window it writes to the one that it was started from.
/// </summary>
internal static class StartingConsole
{
    private const int Output = -11, OfParent = -1;

    /// <summary>Call it before anything is written.</summary>
    public static void Join()
    {
        // Output that was redirected stays where it was sent.
        if (OperatingSystem.IsWindows() && GetStdHandle(Output) is 0 or -1)
            _ = AttachConsole(OfParent);
    }

    [DllImport("kernel32.dll")]
    private static extern nint GetStdHandle(int kind);

    [DllImport("kernel32.dll")]
    private static extern int AttachConsole(int process);
}
