namespace Engine;

public enum MaterialKind
{
    /// <summary>Takes light and shadow.</summary>
    Lit,

    /// <summary>Its plain colour, whatever the light.</summary>
    Unlit,

    /// <summary>Lit, and lets through what lies behind it.</summary>
    Transparent,

    /// <summary>As transparent, but one solid body: only its nearest surface is seen, over all that stands behind it.</summary>
    Veil,

    /// <summary>Adds its colour to what lies behind it: beams, sparks, glow.</summary>
    Glow,

    /// <summary>Lies on the ground: drawn after it, by sorting order, without a depth of its own.</summary>
    Ground,
}

/// <summary>
/// How a surface looks: a kind and values by name. Names that no shader knows are kept all the same. Assets are
/// shared; a renderer's <see cref="Renderer.Materials"/> are its own.
/// </summary>
public sealed class Material : Asset
{
    public const string BaseColor = "_BaseColor";
    public const string MainTexture = "_MainTex";

    /// <summary>A colour laid over the whole surface, and the number that says how strongly: a hit lights up.</summary>
    public const string FlashColor = "_Color", FlashPower = "_PowerColor";

    /// <summary>How much is to be seen of what glows or lets light through; a layer over a body comes and goes by them.</summary>
    public const string Power = "_Power", Gradient = "_Grad";

    [Authored] private MaterialKind _kind;
    [Authored] private Color _color = Color.White;
    [Authored] private Texture? _texture;

    /// <summary>How much it shines by itself, from 0 on.</summary>
    [Authored] private float _glow;

    private readonly Dictionary<string, float> _floats = [];
    private readonly Dictionary<string, Color> _colors = [];
    private readonly Dictionary<string, Vector2> _offsets = [];

    public MaterialKind Kind
    {
        get => _kind;
        set => _kind = value;
    }

    /// <summary>The colour that everything is multiplied with; by name it is <see cref="BaseColor"/>.</summary>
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

    /// <summary>The renderer whose own copy it is.</summary>
    internal Renderer? Owner { get; set; }

    /// <summary>What lies over the surface right now; its alpha is the strength.</summary>
    internal Color Flash { get; private set; }

    /// <summary>What the alpha is multiplied with.</summary>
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
