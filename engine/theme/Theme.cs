using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// The appearance of the whole interface: colours, text roles, spacings, panels and kinds of buttons, all with names.
/// Widgets refer to these names and contain no values of their own, so a change here affects every screen.
/// </summary>
public sealed class Theme : Asset, INormalised
{
    /// <summary>The alpha of a disabled widget that has no look of its own for this state.</summary>
    internal const float DisabledAlpha = 0.45f;

    private static readonly Lazy<Theme> File = new(Read);

    [Authored] private Dictionary<string, string> _colors = [];
    [Authored] private Dictionary<string, TextRole> _texts = [];
    [Authored] private Dictionary<string, float> _spacings = [];
    [Authored] private Dictionary<string, float> _sizes = [];
    [Authored] private Dictionary<string, BoxLook> _panels = [];
    [Authored] private Dictionary<string, ButtonLook> _buttons = [];

    private readonly ConcurrentDictionary<string, Color> _read = [];
    private readonly ConcurrentDictionary<string, Insets> _insets = [];
    private readonly ConcurrentDictionary<string, BoxLook> _resolved = [];

    /// <summary>The theme with which the program was built.</summary>
    public static Theme BuiltIn => File.Value;

    /// <summary>Finds a colour: "accent", "accent 40%" for this part of its alpha, or digits such as "#FF8800".</summary>
    public Color ColorOf(string name) => _read.GetOrAdd(name, static (name, theme) => theme.ReadColor(name), this);

    public TextRole Text(string name) => Find(_texts, name, "text");

    public float Spacing(string name) => Find(_spacings, name, "spacing");

    /// <summary>
    /// Finds spacings: "m" for all edges, "l s" for the sides and for top and bottom, or four names for left, bottom,
    /// right, top.
    /// </summary>
    public Insets Insets(string names) => _insets.GetOrAdd(names, static (names, theme) => theme.ReadInsets(names), this);

    /// <summary>Finds a width or height, such as that of a "button".</summary>
    public float Size(string name) => Find(_sizes, name, "size");

    /// <summary>Returns why a name is wrong, or null if it is valid.</summary>
    internal string? Explain(ThemePart part, string name)
    {
        try
        {
            switch (part)
            {
                case ThemePart.Color: ColorOf(name); break;
                case ThemePart.Text: Text(name); break;
                case ThemePart.Spacing: Insets(name); break;
                case ThemePart.Size: Size(name); break;
                case ThemePart.Panel: Panel(name); break;
                case ThemePart.Button: Button(name); break;
            }

            return null;
        }
        catch (KeyNotFoundException failure)
        {
            return failure.Message;
        }
    }

    /// <summary>Checks all names to which the theme itself refers.</summary>
    void INormalised.Normalise(string address)
    {
        var looks = _buttons.Values.SelectMany(look => (ButtonLook.State[])[look.Normal, look.Hovered, look.Pressed, look.Disabled, look.Waiting]).ToList();
        var problems = _panels.Keys.Concat(looks.Select(look => look.Panel)).Select(panel => Explain(ThemePart.Panel, panel))
            .Concat(_texts.Values.Select(role => role.Color).Concat(looks.Select(look => look.Color)).Select(color => Explain(ThemePart.Color, color)))
            .Where(problem => problem is not null).Distinct().ToList();
        if (problems.Count > 0)
            throw new InvalidOperationException(string.Join(" ", problems));
    }

    public BoxLook Panel(string name) => _resolved.GetOrAdd(name, static (name, theme) =>
    {
        var panel = Find(theme._panels, name, "panel");
        panel.Resolve(theme);
        return panel;
    }, this);

    public ButtonLook Button(string name) => Find(_buttons, name, "button");

    private Insets ReadInsets(string names)
    {
        Span<float> read = stackalloc float[4];
        var count = 0;
        foreach (var word in names.AsSpan().Split(' '))
            read[count++ & 3] = Spacing(names[word]);
        return count switch
        {
            1 => new Insets(read[0]),
            2 => new Insets(read[0], read[1]),
            4 => new Insets(read[0], read[1], read[2], read[3]),
            _ => throw new KeyNotFoundException($"'{names}' has {count} spacings. Give one, two or four."),
        };
    }

    private Color ReadColor(string name)
    {
        if (Color.TryParse(name, out var color) && name[0] == '#')
            return color;
        var space = name.IndexOf(' ');
        if (space > 0 && name[^1] == '%' && float.TryParse(name.AsSpan(space + 1, name.Length - space - 2), CultureInfo.InvariantCulture, out var percent))
        {
            color = ColorOf(name[..space]);
            return color.WithAlpha(color.A * percent / 100);
        }

        return name switch
        {
            "white" => Color.White,
            "black" => Color.Black,
            _ => ColorOf(Find(_colors, name, "colour")),
        };
    }

    private static Theme Read()
    {
        using var file = typeof(Theme).Assembly.GetManifestResourceStream("theme.json")!;
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return new Content([new ContentTexts { { "theme.json", bytes } }]).LoadNow<Theme>("theme");
    }

    private static T Find<T>(Dictionary<string, T> entries, string name, string kind) => entries.TryGetValue(name, out var entry)
        ? entry
        : throw new KeyNotFoundException($"The theme has no {kind} '{name}'. It has: {string.Join(", ", entries.Keys.Order())}.");
}
