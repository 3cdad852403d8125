namespace Engine;

/// <summary>Has the keyboard while it is <see cref="Input.TextFocus"/>: no action hears a key meanwhile.</summary>
public interface ITextReceiver
{
    void Type(string text);

    /// <summary>A key that writes nothing: "backspace", "delete", "enter", "escape", "tab", "leftArrow", "home" …</summary>
    void PressKey(string key);
}
