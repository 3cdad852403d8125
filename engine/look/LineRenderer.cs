namespace Engine;

/// <summary>A band through points of the world, turned to the camera. Fewer than two points draw nothing.</summary>
public sealed class LineRenderer : Renderer
{
    [Authored] private float _startWidth = 0.1f;
    [Authored] private float _endWidth = 0.1f;
    [Authored] private Color _startColor = Color.White;
    [Authored] private Color _endColor = Color.White;

    /// <summary>World positions; write to the list as you like.</summary>
    public List<Vector3> Points { get; } = [];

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
