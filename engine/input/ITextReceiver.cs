namespace Engine;

/// <summary>Has the keyboard while it is <see cref="Input.TextFocus"/>: no action hears a key meanwhile.</summary>
public interface ITextReceiver
{
    void Type(string text);

    /// <summary>
    /// Any key by the name of its control: "backspace", "enter", "escape", "leftArrow", "f1" … False when it means
    /// nothing here.
    /// </summary>
    bool PressKey(string key);
}
