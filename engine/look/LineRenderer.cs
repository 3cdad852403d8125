namespace Engine;

/// <summary>A band through points, turned to the camera. Fewer than two points draw nothing.</summary>
public sealed class LineRenderer : Renderer
{
    [Authored] private float _startWidth = 0.1f;
    [Authored] private float _endWidth = 0.1f;
    [Authored] private Color _startColor = Color.White;
    [Authored] private Color _endColor = Color.White;
    [Authored] private bool _isLocal;

    /// <summary>Positions in the world, or in the object's own space where it <see cref="IsLocal"/>; write to the list as you like.</summary>
    public List<Vector3> Points { get; } = [];

    /// <summary>The line moves, turns and grows with its object.</summary>
    public bool IsLocal
    {
        get => _isLocal;
        set => _isLocal = value;
    }

    public float StartWidth
    {
        get => _startWidth;
        set => _startWidth = value;
    }

    public float EndWidth
    {
        get => _endWidth;
        set => _endWidth = value;
    }

    public Color StartColor
    {
        get => _startColor;
        set => _startColor = value;
    }

    public Color EndColor
    {
        get => _endColor;
        set => _endColor = value;
    }
}
