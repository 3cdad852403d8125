/*
 * Builds the table that links the library's key codes to the engine's paths; KeyboardFeed searches
 * it for each pressed key and uses an entry's index also as its slot in the array of held keys.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The keys of the keyboard, with their paths in the engine.</summary>
internal static class Keys
{
    /// <summary>
    /// Built once, when the static fields are initialised. A key that List leaves out has no index,
    /// so its presses reach no path of the engine.
    /// </summary>
    public static readonly (KeyboardKey Key, string Path)[] All = [.. List().Select(key => (key.Key, $"<Keyboard>/{key.Name}"))];

    private static IEnumerable<(KeyboardKey Key, string Name)> List()
    {
        // The library numbers the letters in a row, so the distance from 'a' gives the code: 'c'
        // yields KeyboardKey.A + 2 and the path "<Keyboard>/c".
        for (var letter = 'a'; letter <= 'z'; letter++)
            yield return (KeyboardKey.A + (letter - 'a'), letter.ToString());
        for (var digit = 0; digit <= 9; digit++)
            yield return (KeyboardKey.Zero + digit, digit.ToString());
        // Starts at 1 like the labels, hence the subtraction: "f1" adds 0 and "f12" adds 11.
        for (var number = 1; number <= 12; number++)
            yield return (KeyboardKey.F1 + (number - 1), $"f{number}");
        yield return (KeyboardKey.Space, "space");
        yield return (KeyboardKey.Enter, "enter");
        yield return (KeyboardKey.KpEnter, "numpadEnter");
        yield return (KeyboardKey.Escape, "escape");
        yield return (KeyboardKey.Tab, "tab");
        yield return (KeyboardKey.Backspace, "backspace");
        yield return (KeyboardKey.Delete, "delete");
        yield return (KeyboardKey.Home, "home");
        yield return (KeyboardKey.End, "end");
        yield return (KeyboardKey.Grave, "backquote");
        yield return (KeyboardKey.Up, "upArrow");
        yield return (KeyboardKey.Down, "downArrow");
        yield return (KeyboardKey.Left, "leftArrow");
        yield return (KeyboardKey.Right, "rightArrow");
        yield return (KeyboardKey.LeftShift, "leftShift");
        yield return (KeyboardKey.RightShift, "rightShift");
        yield return (KeyboardKey.LeftControl, "leftCtrl");
        yield return (KeyboardKey.RightControl, "rightCtrl");
        yield return (KeyboardKey.LeftAlt, "leftAlt");
        yield return (KeyboardKey.RightAlt, "rightAlt");
    }
}
