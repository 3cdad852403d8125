using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Shows the warnings of the native libraries, but for those of a machine without a sound card.</summary>
internal static unsafe class LibraryLog
{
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
    }
}
