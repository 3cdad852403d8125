namespace Engine;

/// <summary>Draws a band along some points, which faces the camera. With fewer than two points it draws nothing.</summary>
public sealed class LineRenderer : Renderer
{
    [Authored] private float _startWidth = 0.1f;
    [Authored] private float _endWidth = 0.1f;
    [Authored] private Color _startColor = Color.White;
    [Authored] private Color _endColor = Color.White;
    [Authored] private bool _isLocal;

    /// <summary>
    /// Positions in the world or, if <see cref="IsLocal"/> is set, in the object's local space. The list can be changed
    /// at any time.
    /// </summary>
    public List<Vector3> Points { get; } = [];

    /// <summary>Whether the line moves, rotates and scales with its object.</summary>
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
