namespace Engine;

public enum MaterialKind
{
    /// <summary>With light and shadow.</summary>
    Lit,

    /// <summary>Always its own colour, independent of light.</summary>
    Unlit,

    /// <summary>With light, and transparent.</summary>
    Transparent,

    /// <summary>
    /// Like <see cref="Transparent"/>, but only the surface nearest to the camera is visible, on top of everything
    /// behind it.
    /// </summary>
    Veil,

    /// <summary>Adds its colour to what is behind it, for beams, sparks and glow.</summary>
    Glow,

    /// <summary>Is drawn on the ground, in the sorting order, without a depth of its own.</summary>
    Ground,
}

/// <summary>
/// The appearance of a surface: a kind, and values with names. Values with unknown names are stored, too. Assets are
/// shared, but a renderer has its own <see cref="Renderer.Materials"/>.
/// </summary>
public sealed class Material : Asset
{
    public const string BaseColor = "_BaseColor";
    public const string MainTexture = "_MainTex";

    /// <summary>A colour over the whole surface and its strength, for example to show a hit.</summary>
    public const string FlashColor = "_Color", FlashPower = "_PowerColor";

    /// <summary>The visibility of glowing and transparent surfaces. With it, a layer over a body fades in and out.</summary>
    public const string Power = "_Power", Gradient = "_Grad";

    [Authored] private MaterialKind _kind;
    [Authored] private Color _color = Color.White;
    [Authored] private Texture? _texture;

    /// <summary>How much it glows by itself; 0 is not at all.</summary>
    [Authored] private float _glow;

    private readonly Dictionary<string, float> _floats = [];
    private readonly Dictionary<string, Color> _colors = [];
    private readonly Dictionary<string, Vector2> _offsets = [];

    public MaterialKind Kind
    {
        get => _kind;
        set => _kind = value;
    }

    /// <summary>The colour that multiplies all others. As a value, its name is <see cref="BaseColor"/>.</summary>
    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public float Glow
    {
        get => _glow;
        set => _glow = value;
    }

    public Texture? Texture
    {
        get => _texture;
        set => _texture = value;
    }

    /// <summary>The renderer to which this copy belongs.</summary>
    internal Renderer? Owner { get; set; }

    /// <summary>The current colour over the surface. Its alpha is the strength.</summary>
    internal Color Flash { get; private set; }

    /// <summary>A factor for the alpha.</summary>
    internal float Strength { get; private set; } = 1;

    public float GetFloat(string name) => _floats.GetValueOrDefault(name);

    public void SetFloat(string name, float value)
    {
        _floats[name] = value;
        Follow(name);
    }

    public Color GetColor(string name) => name == BaseColor ? Color : _colors.GetValueOrDefault(name);

    public void SetColor(string name, Color value)
    {
        if (name == BaseColor)
            Color = value;
        else
            _colors[name] = value;
        Follow(name);
    }

    public Vector2 GetOffset(string name = MainTexture) => _offsets.GetValueOrDefault(name);

    public void SetOffset(Vector2 value, string name = MainTexture) => _offsets[name] = value;

    public Material Clone()
    {
        var copy = new Material { Name = Name, _kind = _kind, _color = _color, _texture = _texture, _glow = _glow };
        foreach (var (name, value) in _floats)
            copy._floats[name] = value;
        foreach (var (name, value) in _colors)
            copy._colors[name] = value;
        foreach (var (name, value) in _offsets)
            copy._offsets[name] = value;
        (copy.Flash, copy.Strength) = (Flash, Strength);
        return copy;
    }

    private void Follow(string name)
    {
        if (name is FlashColor or FlashPower)
            Flash = GetColor(FlashColor).WithAlpha(Math.Clamp(GetFloat(FlashPower), 0, 1));
        else if (name is Power or Gradient && _kind is MaterialKind.Glow or MaterialKind.Transparent or MaterialKind.Veil)
            Strength = _floats.GetValueOrDefault(Power, 1) * Math.Clamp(_floats.GetValueOrDefault(Gradient, 1), 0, 1);
    }
}
