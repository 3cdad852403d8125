using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Shows the warnings of the native libraries, but for those of a machine without a sound card.</summary>
internal static unsafe class LibraryLog
{
    /// <summary>No screen; no OpenGL at all, none of the version, none with the wanted colours.</summary>
    private static readonly string[] NoWindow = ["GLFW: Error: 65550", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    public static void Open()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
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
            Console.Error.WriteLine(text);
        // Without a window the library crashes on its next step, and no exception can pass through it.
        if (Array.Exists(NoWindow, text.StartsWith) && !Raylib.IsWindowReady())
        {
            Console.Error.WriteLine("No window can be opened. The game needs a screen and a graphics driver with OpenGL 3.3.");
            Environment.Exit(1);
        }
    }
}
