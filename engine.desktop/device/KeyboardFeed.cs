using System.Text;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Reports pressed and released keys, and typed letters.</summary>
internal sealed class KeyboardFeed(Input input)
{
    private readonly bool[] _held = new bool[Keys.All.Length];
    private bool _wasWindowKeyPressed;

    public void Read()
    {
        // The queue also contains keys that have already been released.
        while (Raylib.GetKeyPressed() is not 0 and var pressed)
        {
            _wasWindowKeyPressed |= pressed == (int)KeyboardKey.F11;
            for (var i = 0; i < Keys.All.Length; i++)
            {
                if ((int)Keys.All[i].Key == pressed)
                    Write(i, true);
            }

            // Letters have a separate queue. They are read together with their keys, to keep their order: the last
            // letter before the enter key belongs to the entered text.
            if (pressed < (int)KeyboardKey.Escape)
                ReadLetter();
        }

        for (var i = 0; i < _held.Length; i++)
        {
            if (!_held[i])
                continue;
            if (Raylib.IsKeyUp(Keys.All[i].Key))
                Write(i, false);
            else if (input.TextFocus is not null && Raylib.IsKeyPressedRepeat(Keys.All[i].Key))
                Write(i, true);
        }

        while (ReadLetter())
        {
        }
    }

    /// <summary>Whether F11 has been pressed since the last call.</summary>
    public bool TakeWindowKey()
    {
        var wasPressed = _wasWindowKeyPressed;
        _wasWindowKeyPressed = false;
        return wasPressed;
    }

    private void Write(int index, bool isPressed)
    {
        _held[index] = isPressed;
        input.Write(Keys.All[index].Path, isPressed);
    }

    private bool ReadLetter()
    {
        var character = Raylib.GetCharPressed();
        if (character != 0 && Rune.IsValid(character))
            input.Type(new Rune(character).ToString());
        return character != 0;
    }
}
