using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Sets the text of its object to the translation of a term, and updates it when the language changes. While it is
/// switched off, code can set the text.
/// </summary>
public sealed class LocalText : SceneComponent, Roll<LocalText>.IMember
{
    [Authored] private Term _term = "";

    private readonly List<TextValue> _values = [];
    private int _shownVersion = -1;

    int Roll<LocalText>.IMember.Place { get; set; }

    /// <summary>
    /// Setting it translates it at once, even if the object is inactive. The translation of an empty term is an empty
    /// text.
    /// </summary>
    public Term Term
    {
        get => _term;
        set
        {
            _term = value.Name ?? "";
            if (_term.IsEmpty && Get<Text>() is { } text)
                text.Content = "";
            Refresh();
        }
    }

    /// <summary>Sets the value of a placeholder such as {COUNT}.</summary>
    /// <param name="refresh">Whether to update the text at once, instead of at the next translation.</param>
    /// <param name="translate">Whether the value is translated, if it is a term.</param>
    public void Set(string name, string value, bool refresh = true, bool translate = false)
    {
        var index = _values.FindIndex(other => other.Name == name);
        if (index < 0)
            _values.Add(new TextValue(name, value, translate));
        else
            _values[index] = new TextValue(name, value, translate);
        if (refresh)
            Refresh();
    }

    /// <summary>Translates the text again, with the current values.</summary>
    public void Refresh()
    {
        _shownVersion = World.Texts.Version;
        if (!_term.IsEmpty && Get<Text>() is { } text)
            text.Content = World.Texts.Translate(_term.Name, CollectionsMarshal.AsSpan(_values));
    }

    protected override void WhenEnabled()
    {
        World.Texts.Followers.Add(this);
        if (_shownVersion != World.Texts.Version)
            Refresh();
    }

    protected override void WhenDisabled() => World.Texts.Followers.Remove(this);
}
