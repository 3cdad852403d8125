using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// The number of presses of the mouse buttons and the rotation of its wheel, as counted by the system. The window's
/// library only says which buttons are down. So it misses clicks that are shorter than a frame, and all but the last of
/// several rotations. If the system can't count presses, their number stays 0.
/// </summary>
internal abstract class MousePresses
{
    public const int Left = 0, Right = 1, Middle = 2;

    /// <summary>Call it on the thread of the window, after the window has been opened.</summary>
    public static MousePresses Open()
    {
        try
        {
            return OperatingSystem.IsWindows() ? new WindowsPresses() : OperatingSystem.IsMacOS() ? new MacPresses() : new X11Presses();
        }
        catch (Exception failure) when (failure is DllNotFoundException or EntryPointNotFoundException or PlatformNotSupportedException)
        {
            return new Uncounted();
        }
    }

    /// <summary>The number of presses of a button anywhere on the screen, in this window or another.</summary>
    public abstract int Count(int button);

    /// <summary>The total rotation of the wheel away from the player, in notches; null if the system doesn't count it.</summary>
    public virtual float? Turned => null;

    private sealed class Uncounted : MousePresses
    {
        public override int Count(int button) => 0;
    }

    private sealed class MacPresses : MousePresses
    {
        private static readonly uint[] Downs = [1, 3, 25];

        public override int Count(int button) => (int)CGEventSourceCounterForEventType(0, Downs[button]);

        [DllImport("/System/Library/Frameworks/ApplicationServices.framework/ApplicationServices")]
        private static extern uint CGEventSourceCounterForEventType(int state, uint type);
    }

    /// <summary>Sees the messages that the window's library takes from the queue.</summary>
    private sealed unsafe class WindowsPresses : MousePresses
    {
        private const int MouseHook = 7;

        private readonly int[] _counts = new int[3];
        private float _turned;

        public WindowsPresses()
        {
            Hook hook = See;
            // The system keeps no reference to it, but also calls it after the game's window has closed: for the mouse over
            // a message that tells why the program ends.
            GCHandle.Alloc(hook);
            _ = SetWindowsHookExW(MouseHook, hook, 0, GetCurrentThreadId());
        }

        private delegate nint Hook(int code, nint message, nint data);

        public override int Count(int button) => _counts[button];

        public override float? Turned => _turned;

        private nint See(int code, nint message, nint data)
        {
            if (code == 0)
            {
                switch (message)
                {
                    case 0x201: _counts[Left]++; break;
                    case 0x204: _counts[Right]++; break;
                    case 0x207: _counts[Middle]++; break;
                    // In the upper half; 120 make a notch.
                    case 0x20A: _turned += (((WheelMessage*)data)->Turn >> 16) / 120f; break;
                }
            }

            return CallNextHookEx(0, code, message, data);
        }

        [StructLayout(LayoutKind.Sequential)]
        private struct WheelMessage
        {
            public int X, Y;
            public nint Window;
            public uint PartOfWindow;
            public nuint Extra;
            public int Turn;
        }

        [DllImport("user32.dll")]
        private static extern nint SetWindowsHookExW(int kind, Hook hook, nint module, uint thread);

        [DllImport("user32.dll")]
        private static extern nint CallNextHookEx(nint hook, int code, nint message, nint data);

        [DllImport("kernel32.dll")]
        private static extern uint GetCurrentThreadId();
    }
}
