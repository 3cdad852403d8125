using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Logs the warnings of the native libraries, except for those about a missing sound card.</summary>
internal static unsafe class LibraryLog
{
    /// <summary>The library's errors without a window: no screen; OpenGL is missing, too old, without the colours, or can't be started by Windows.</summary>
    private static readonly string[] NoWindow =
        ["GLFW: Error: 65550", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Error: 65544 Description: WGL"];

    // The library has a single listener for the whole program.
    private static Log? _log;
    private static Action<string>? _cantOpen;

    /// <param name="cantOpen">Called with the reason if no window can be opened. The program ends afterwards.</param>
    public static void Open(Log log, Action<string>? cantOpen)
    {
        (_log, _cantOpen) = (log, cantOpen);
        try
        {
            Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        }
        catch (DllNotFoundException missing)
        {
            throw new PlatformNotSupportedException(
                $"The library for its window is missing for this computer ({RuntimeInformation.RuntimeIdentifier}). There is one for Windows and Linux on x64 processors, and for Macs.", missing);
        }

        Raylib.SetTraceLogCallback(&Write);
        // Linux' sound library writes a page of its own when it finds no card.
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var sound) && NativeLibrary.TryGetExport(sound, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<sbyte*, int, sbyte*, int, sbyte*, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(sbyte* file, int line, sbyte* function, int error, sbyte* format)
    {
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Write(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (!text.StartsWith("AUDIO:", StringComparison.Ordinal))
            _log?.Warning(text);
        // Without a window the library crashes on its next step, and no exception can pass through it.
        if (Array.Exists(NoWindow, text.StartsWith) && !Raylib.IsWindowReady())
        {
            const string reason = "No window can be opened. The game needs a screen and a graphics driver with OpenGL 3.3.";
            _log?.Error(reason);
            _cantOpen?.Invoke(reason);
            Environment.Exit(1);
        }
    }
}
