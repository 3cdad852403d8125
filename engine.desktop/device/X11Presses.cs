using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Listens to the devices on a connection and a thread of its own.</summary>
internal sealed unsafe class X11Presses : MousePresses
{
    private const int AllMasters = 1, GenericEvent = 35, RawButtonPress = 15;

    private readonly int[] _counts = new int[3];
    private readonly nint _display;
    private int _turned;

    public X11Presses()
    {
        _display = X11.OpenDisplay(null);
        int major = 2, minor = 2;
        if (_display == 0 || XQueryExtension(_display, "XInputExtension", out _, out _, out _) == 0 || XIQueryVersion(_display, ref major, ref minor) != 0)
            throw new PlatformNotSupportedException("The X server doesn't support events of input devices (XInput 2).");
        var bits = stackalloc byte[4];
        bits[RawButtonPress / 8] = 1 << RawButtonPress % 8;
        var mask = new EventMask { Device = AllMasters, Length = 4, Bits = bits };
        _ = XISelectEvents(_display, X11.DefaultRootWindow(_display), ref mask, 1);
        _ = XFlush(_display);
        new Thread(Listen) { IsBackground = true, Name = "Mouse" }.Start();
    }

    public override int Count(int button) => Volatile.Read(ref _counts[button]);

    public override float? Turned => Volatile.Read(ref _turned);

    private void Listen()
    {
        // More than the largest event takes.
        var buffer = stackalloc long[32];
        var next = (Cookie*)buffer;
        while (true)
        {
            _ = XNextEvent(_display, next);
            if (next->Type != GenericEvent || XGetEventData(_display, next) == 0)
                continue;
            if (next->Kind == RawButtonPress)
                Note(next->Data->Button);
            XFreeEventData(_display, next);
        }
    }

    private void Note(int button)
    {
        switch (button)
        {
            case 1: Interlocked.Increment(ref _counts[Left]); break;
            case 2: Interlocked.Increment(ref _counts[Middle]); break;
            case 3: Interlocked.Increment(ref _counts[Right]); break;
            // Each notch of the wheel is a press too.
            case 4: Interlocked.Increment(ref _turned); break;
            case 5: Interlocked.Decrement(ref _turned); break;
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Cookie
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Number;
        public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct RawEvent
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public nuint Time;
        public int Device, Source, Button;
    }

    [DllImport(X11.Library)]
    private static extern int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [DllImport(X11.Library)]
    private static extern int XFlush(nint display);

    [DllImport(X11.Library)]
    private static extern int XNextEvent(nint display, Cookie* next);

    [DllImport(X11.Library)]
    private static extern int XGetEventData(nint display, Cookie* cookie);

    [DllImport(X11.Library)]
    private static extern void XFreeEventData(nint display, Cookie* cookie);

    [DllImport("libXi.so.6")]
    private static extern int XIQueryVersion(nint display, ref int major, ref int minor);

    [DllImport("libXi.so.6")]
    private static extern int XISelectEvents(nint display, nuint window, ref EventMask masks, int count);
}
