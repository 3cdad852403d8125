namespace Engine;

/// <summary>Receives all keys while it is <see cref="Input.TextFocus"/>, so they trigger no actions.</summary>
public interface ITextReceiver
{
    void Type(string text);

    /// <summary>
    /// Handles a key, with the name of its control: "backspace", "enter", "escape", "leftArrow", "f1" … False if the
    /// key isn't used here.
    /// </summary>
    bool PressKey(string key);
}
