namespace Engine;

/// <summary>The light of a scene. It shines in its object's forward direction and casts shadows.</summary>
public sealed class Sun : SceneComponent, Roll<Sun>.IMember
{
    [Authored] private Color _color = new(0.92f, 0.86f, 0.74f);
    [Authored] private Color _ambient = new(0.38f, 0.42f, 0.53f);
    [Authored] private Color _sky = new(0.55f, 0.70f, 0.88f);

    /// <summary>The colour of the sky far above. By default it is derived from the colour of the sky at the horizon.</summary>
    [Authored] private Color? _zenith;

    [Authored] private float _fogStart = 60;
    [Authored] private float _fogEnd = 140;

    int Roll<Sun>.IMember.Place { get; set; }

    public Vector3 Direction => Transform.Forward;

    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>The light in shadows.</summary>
    public Color Ambient
    {
        get => _ambient;
        set => _ambient = value;
    }

    /// <summary>The colour of the sky at the horizon, into which distant objects fade.</summary>
    public Color Sky
    {
        get => _sky;
        set => _sky = value;
    }

    public Color Zenith
    {
        get => _zenith ?? _sky * new Color(0.42f, 0.58f, 0.80f);
        set => _zenith = value;
    }

    public float FogStart => _fogStart;

    public float FogEnd => _fogEnd;

    protected override void WhenEnabled() => World.Visuals.SunRoll.Add(this);

    protected override void WhenDisabled() => World.Visuals.SunRoll.Remove(this);
}
