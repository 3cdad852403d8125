/*
 * Subscribes to raw button events on the program's own X connection and turns them into running
 * totals. The constructor throws when XInput 2 is not available, and MousePresses.Open then falls
 * back to a variant that counts nothing. No thread runs here: events wait in the connection's
 * queue until Count drains it through ReadEvents, which passes each press to Note. Turned drains
 * nothing itself, so Count has to be called first, as MouseFeed does by checking for short clicks
 * before it reads the wheel.
 */
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Counts what the X server reports of all mice, whichever window it is for.</summary>
internal sealed unsafe class X11Presses : MousePresses
{
    private const int AllMasters = 1, GenericEvent = 35, RawButtonPress = 15;

    private readonly int[] _counts = new int[3];
    private int _turned;

    public X11Presses()
    {
        int major = 2, minor = 2;
        // The order matters: the queries need an open display, and the version can only be asked
        // once the extension is known to exist. XIQueryVersion returns 0 on success, unlike
        // XQueryExtension.
        if (X11.Display == 0 || XQueryExtension(X11.Display, "XInputExtension", out _, out _, out _) == 0 || XIQueryVersion(X11.Display, ref major, ref minor) != 0)
            throw new PlatformNotSupportedException("The X server doesn't support events of input devices (XInput 2).");
        var bits = stackalloc byte[4];
        // Each event type has one bit in the mask: 15 / 8 = 1 picks the byte, 15 % 8 = 7 the bit,
        // so that byte becomes 128.
        bits[RawButtonPress / 8] = 1 << RawButtonPress % 8;
        var mask = new EventMask { Device = AllMasters, Length = 4, Bits = bits };
        _ = XISelectEvents(X11.Display, X11.DefaultRootWindow(X11.Display), ref mask, 1);
    }

    /// <summary>As of the last call of <see cref="Count"/>.</summary>
    public override float? Turned => _turned;

    public override int Count(int button)
    {
        ReadEvents();
        return _counts[button];
    }

    private void ReadEvents()
    {
        // This is larger than any event.
        var buffer = stackalloc long[32];
        var next = (Cookie*)buffer;
        // XNextEvent would block on an empty queue and stop the frame, so it is only called while
        // something is pending.
        while (XPending(X11.Display) > 0)
        {
            _ = XNextEvent(X11.Display, next);
            // Data may only be read after XGetEventData has succeeded, and only then is there
            // something for XFreeEventData to free.
            if (next->Type != GenericEvent || XGetEventData(X11.Display, next) == 0)
                continue;
            if (next->Kind == RawButtonPress)
                Note(next->Data->Button);
            XFreeEventData(X11.Display, next);
        }
    }

    private void Note(int button)
    {
        // The server reports the physical button. A left-handed player may have swapped their meanings.
        var meanings = stackalloc byte[256];
        _ = XGetPointerMapping(X11.Display, meanings, 256);
        // Buttons count from 1, the map from 0. If physical button 1 is mapped to 3, its press
        // counts as Right. Other meanings, such as 0 for a disabled button, are ignored.
        switch (meanings[button - 1])
        {
            case 1: _counts[Left]++; break;
            case 2: _counts[Middle]++; break;
            case 3: _counts[Right]++; break;
            // Each notch of the wheel is a press too.
            case 4: _turned++; break;
            case 5: _turned--; break;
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

    /// <summary>
    /// Read through a pointer into Xlib's memory, so order and types must match the native layout
    /// up to Button; later native fields can be left out.
    /// </summary>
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
    private static extern int XGetPointerMapping(nint display, byte* meanings, int length);

    [DllImport(X11.Library)]
    private static extern int XPending(nint display);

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
