using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Asks the system for the labels of those keys that have letters on an American keyboard.</summary>
internal static unsafe class KeyLetters
{
    private const int CoreKeyboard = 0x100, KeyToMeaning = 1, MeaningToLetter = 2;

    /// <summary>The rows of keys, with the system's number of the first one. On Linux, the numbers are higher by 8.</summary>
    private static readonly (int First, string Keys)[] Rows = [(0x10, "qwertyuiop"), (0x1E, "asdfghjkl"), (0x2C, "zxcvbnm")];

    /// <summary>Only finds Latin letters. Keyboards with other letters have the Latin ones, too.</summary>
    public static Dictionary<char, char> Find()
    {
        var found = new Dictionary<char, char>();
        if (OperatingSystem.IsWindows())
            Ask(found, static key => MapVirtualKeyW(MapVirtualKeyW((uint)key, KeyToMeaning), MeaningToLetter) & 0xFFFF);
        else if (X11.Display != 0)
            AskX11(found);
        return found;
    }

    private static void AskX11(Dictionary<char, char> found)
    {
        // This is larger than the state. Its first byte is the number of the current layout.
        var state = stackalloc byte[64];
        _ = XkbGetState(X11.Display, CoreKeyboard, state);
        var layout = state[0];
        Ask(found, key => (uint)XkbKeycodeToKeysym(X11.Display, (byte)(key + 8), layout, 0));
    }

    private static void Ask(Dictionary<char, char> found, Func<int, uint> letterOf)
    {
        foreach (var (first, keys) in Rows)
        {
            for (var i = 0; i < keys.Length; i++)
            {
                // Up to this letter, the codes of all systems are the same.
                if (letterOf(first + i) is > ' ' and <= 'ÿ' and var letter)
                    found[keys[i]] = (char)letter;
            }
        }
    }

    [DllImport("user32.dll")]
    private static extern uint MapVirtualKeyW(uint code, uint kind);

    [DllImport(X11.Library)]
    private static extern int XkbGetState(nint display, uint device, byte* state);

    [DllImport(X11.Library)]
    private static extern nuint XkbKeycodeToKeysym(nint display, byte key, int layout, int level);
}
