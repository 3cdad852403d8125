using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The few functions of the graphics driver that the drawing library does not pass on. Valid while its window is open.
/// </summary>
internal sealed unsafe class OpenGl
{
    /// <summary>The types of the values of a vertex.</summary>
    public const int Float = 0x1406, Byte = 0x1401;

    private const int RendererName = 0x1F01, Renderbuffer = 0x8D41, Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    private const int Colors = 0x8CE0, Depth = 0x8D00, Rgba8 = 0x8058, Depth24 = 0x81A6, ColorBit = 0x4000, Nearest = 0x2600;
    private const int TimeElapsed = 0x88BF, Result = 0x8866;
    private const int Texture2D = 0x0DE1, MagnifyingFilter = 0x2800, ShrinkingFilter = 0x2801, Linear = 0x2601, CompareMode = 0x884C, CompareWithDepth = 0x884E;

    private readonly nint _driver = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll" :
        OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");

    private readonly delegate* unmanaged<int, byte*> _getString;
    private readonly delegate* unmanaged<void> _finish;
    private readonly delegate* unmanaged<int, uint*, void> _genRenderbuffers, _deleteRenderbuffers;
    private readonly delegate* unmanaged<int, uint, void> _bindRenderbuffer, _bindFramebuffer;
    private readonly delegate* unmanaged<int, int, int, int, int, void> _storeSamples;
    private readonly delegate* unmanaged<int, int, int, uint, void> _attachRenderbuffer;
    private readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> _blitFramebuffer;
    private readonly delegate* unmanaged<int, uint, void> _bindTexture;
    private readonly delegate* unmanaged<int, int, int, void> _setTexture;
    private readonly delegate* unmanaged<int, void> _setDrawBuffer, _setReadBuffer;
    private readonly delegate* unmanaged<int, uint*, void> _genQueries;
    private readonly delegate* unmanaged<int, uint, void> _beginQuery;
    private readonly delegate* unmanaged<int, void> _endQuery;
    private readonly delegate* unmanaged<uint, int, uint*, void> _getQuery;

    public OpenGl()
    {
        _getString = (delegate* unmanaged<int, byte*>)Find("glGetString");
        _finish = (delegate* unmanaged<void>)Find("glFinish");
        _genRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        _deleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        _bindRenderbuffer = (delegate* unmanaged<int, uint, void>)Find("glBindRenderbuffer");
        _bindFramebuffer = (delegate* unmanaged<int, uint, void>)Find("glBindFramebuffer");
        _storeSamples = (delegate* unmanaged<int, int, int, int, int, void>)Find("glRenderbufferStorageMultisample");
        _attachRenderbuffer = (delegate* unmanaged<int, int, int, uint, void>)Find("glFramebufferRenderbuffer");
        _blitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
        _bindTexture = (delegate* unmanaged<int, uint, void>)Find("glBindTexture");
        _setTexture = (delegate* unmanaged<int, int, int, void>)Find("glTexParameteri");
        _setDrawBuffer = (delegate* unmanaged<int, void>)Find("glDrawBuffer");
        _setReadBuffer = (delegate* unmanaged<int, void>)Find("glReadBuffer");
        _genQueries = (delegate* unmanaged<int, uint*, void>)Find("glGenQueries");
        _beginQuery = (delegate* unmanaged<int, uint, void>)Find("glBeginQuery");
        _endQuery = (delegate* unmanaged<int, void>)Find("glEndQuery");
        _getQuery = (delegate* unmanaged<uint, int, uint*, void>)Find("glGetQueryObjectuiv");
    }

    /// <summary>The driver's name for the graphics card, or for the software that replaces one.</summary>
    public string CardName => Marshal.PtrToStringUTF8((nint)_getString(RendererName)) ?? "";

    /// <summary>Waits until the card has finished all its work.</summary>
    public void Finish() => _finish();

    /// <summary>Attaches a buffer with several samples for each pixel.</summary>
    public uint AttachSamples(int width, int height, int samples, bool isDepth)
    {
        uint buffer;
        _genRenderbuffers(1, &buffer);
        _bindRenderbuffer(Renderbuffer, buffer);
        _storeSamples(Renderbuffer, samples, isDepth ? Depth24 : Rgba8, width, height);
        _attachRenderbuffer(Framebuffer, isDepth ? Depth : Colors, Renderbuffer, buffer);
        return buffer;
    }

    public void DeleteSamples(uint buffer) => _deleteRenderbuffers(1, &buffer);

    /// <summary>Copies the mean of each pixel's samples to the window.</summary>
    public void ShowSamples(uint framebuffer, int width, int height)
    {
        _bindFramebuffer(ReadFramebuffer, framebuffer);
        _bindFramebuffer(DrawFramebuffer, 0);
        _blitFramebuffer(0, 0, width, height, 0, 0, width, height, ColorBit, Nearest);
        _bindFramebuffer(Framebuffer, 0);
    }

    /// <summary>
    /// Shaders that read this depth texture then get the share of the four nearest texels that are farther than a given
    /// depth, instead of the stored depth.
    /// </summary>
    public void CompareDepths(uint texture)
    {
        _bindTexture(Texture2D, texture);
        _setTexture(Texture2D, CompareMode, CompareWithDepth);
        _setTexture(Texture2D, MagnifyingFilter, Linear);
        _setTexture(Texture2D, ShrinkingFilter, Linear);
        _bindTexture(Texture2D, 0);
    }

    /// <summary>Tells the driver that the bound framebuffer only has a depth. Strict drivers reject it otherwise.</summary>
    public void ExpectNoColors()
    {
        _setDrawBuffer(0);
        _setReadBuffer(0);
    }

    /// <summary>Makes a timer for the card's work between a beginning and an end.</summary>
    public uint NewTimer()
    {
        uint timer;
        _genQueries(1, &timer);
        return timer;
    }

    public void BeginTimer(uint timer) => _beginQuery(TimeElapsed, timer);

    public void EndTimer() => _endQuery(TimeElapsed);

    /// <summary>Seconds. Waits until the card has done the work.</summary>
    public float ReadTimer(uint timer)
    {
        uint nanoseconds;
        _getQuery(timer, Result, &nanoseconds);
        return nanoseconds / 1e9f;
    }

    private nint Find(string name)
    {
        if (NativeLibrary.TryGetExport(_driver, name, out var function))
            return function;
        // Windows' own library knows the oldest functions only and asks the driver for the others.
        if (OperatingSystem.IsWindows())
        {
            var ask = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(_driver, "wglGetProcAddress");
            fixed (byte* text = System.Text.Encoding.ASCII.GetBytes(name + '\0'))
                function = ask(text);
        }

        return function != 0 ? function : throw new InvalidOperationException($"The graphics driver has no {name}; it needs OpenGL 3.3.");
    }
}
