using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>The binding of an action: a control, or several keys that form a direction.</summary>
public sealed class InputBinding
{
    internal readonly List<InputBinding> Parts = [];
    private readonly string _name;
    private readonly Vector2 _scale = Vector2.One;

    /// <summary>The direction of a stick or cross that is used as a button, as in "leftStick/up".</summary>
    private Vector2 _direction;

    internal InputBinding(JsonElement json)
    {
        _name = Text("name");
        Path = Text("path");
        Action = Text("action");
        Groups = Text("groups").Split(';', StringSplitOptions.RemoveEmptyEntries);
        Interaction = Interaction.Parse(Text("interactions"));
        IsComposite = json.TryGetProperty("isComposite", out var composite) && composite.GetBoolean();
        IsPart = json.TryGetProperty("isPartOfComposite", out var part) && part.GetBoolean();
        if (Text("processors") is { Length: > 0 } processors)
            _scale = ReadScale(processors);

        string Text(string key) => json.TryGetProperty(key, out var value) ? value.GetString() ?? "" : "";
    }

    /// <summary>The path of the control, or the type of direction that the parts form.</summary>
    public string Path { get; }

    /// <summary>The name of the action that it drives.</summary>
    public string Action { get; }

    /// <summary>The control schemes that it belongs to.</summary>
    public IReadOnlyList<string> Groups { get; }

    internal Interaction? Interaction { get; }
    internal bool IsComposite { get; }
    internal bool IsPart { get; }
    internal InputControl? Control { get; private set; }

    internal bool IsDelta => Control is { Kind: ControlKind.Delta };

    internal void Resolve(Input input, InputAsset asset)
    {
        Control = input.Find(Path);
        if (Control is null && Path.LastIndexOf('/') is var slash and > 0)
        {
            _direction = DirectionOf(Path[(slash + 1)..]);
            if (_direction != Vector2.Zero)
                Control = input.Find(Path[..slash]);
        }

        if (Control is not null && !asset.Allows(this, Control))
            Control = null;
        foreach (var part in Parts)
            part.Resolve(input, asset);
    }

    internal Vector2 Value
    {
        get
        {
            if (!IsComposite)
                return Control is null ? Vector2.Zero : (_direction == Vector2.Zero ? Control.Value : new Vector2(Math.Max(Vector2.Dot(Control.Value, _direction), 0), 0)) * _scale;
            float up = 0, down = 0, left = 0, right = 0;
            foreach (var part in Parts)
            {
                var pressed = part.Value.X;
                switch (part._name)
                {
                    case "up": up = Math.Max(up, pressed); break;
                    case "down": down = Math.Max(down, pressed); break;
                    case "left": left = Math.Max(left, pressed); break;
                    case "right": right = Math.Max(right, pressed); break;
                }
            }

            var value = new Vector2(right - left, up - down);
            return value.LengthSquared() > 1 ? Vector2.Normalize(value) : value;
        }
    }

    /// <summary>Whether any of its controls was set since the last tick.</summary>
    internal bool IsWritten => Control is { IsWritten: true } || Parts.Exists(static part => part.IsWritten);

    /// <summary>The control that is used, for <see cref="InputAction.ActiveControl"/>.</summary>
    internal InputControl? Moved => Control ?? Parts.Find(static part => part.Value != Vector2.Zero)?.Control;

    private static Vector2 DirectionOf(string name) => name switch
    {
        "up" => Vector2.UnitY,
        "down" => -Vector2.UnitY,
        "left" => -Vector2.UnitX,
        "right" => Vector2.UnitX,
        _ => Vector2.Zero,
    };

    private static Vector2 ReadScale(string text)
    {
        // "ScaleVector2(x=0.1,y=0.1)"
        var scale = Vector2.One;
        foreach (var pair in text[(text.IndexOf('(') + 1)..].TrimEnd(')').Split(','))
        {
            var value = float.Parse(pair[2..], CultureInfo.InvariantCulture);
            if (pair.StartsWith('x'))
                scale.X = value;
            else
                scale.Y = value;
        }

        return scale;
    }
}
