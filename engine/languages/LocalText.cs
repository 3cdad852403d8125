using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Writes the translation of a term into the text of its object and follows every change of language. Switched off,
/// it leaves alone what code has written there.
/// </summary>
public sealed class LocalText : SceneComponent, Roll<LocalText>.IMember
{
    [Authored] private Term _term = "";

    private readonly List<TextValue> _values = [];
    private int _shownVersion = -1;

    int Roll<LocalText>.IMember.Place { get; set; }

    /// <summary>Setting it translates at once, on an inactive object too. An empty term is an empty text.</summary>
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

    /// <summary>Gives the value of a place such as {COUNT}.</summary>
    /// <param name="refresh">Shows it at once; otherwise the next translation does.</param>
    /// <param name="translate">The value may be a term itself.</param>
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

    /// <summary>Translates anew, with the values of the moment.</summary>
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
