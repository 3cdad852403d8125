namespace Engine;

/// <summary>A part of a device that a player uses: a key, a stick, or the movement of the mouse.</summary>
public sealed class InputControl
{
    internal readonly List<bool> Edges = [];

    internal InputControl(string path, ControlKind kind) => (Path, Kind) = (path, kind);

    /// <summary>Its path, such as "&lt;Keyboard&gt;/w".</summary>
    public string Path { get; }

    public ControlKind Kind { get; }

    public Vector2 Value { get; private set; }

    /// <summary>Whether it was set since the last tick, even to the same value.</summary>
    internal bool IsWritten { get; private set; }

    /// <summary>The last frame with a press.</summary>
    internal long PressedIn { get; private set; } = -1;

    internal bool IsPressed => Value.X >= 0.5f;

    internal void Write(Vector2 value)
    {
        IsWritten = true;
        switch (Kind)
        {
            case ControlKind.Delta:
                Value += value;
                return;
            case ControlKind.Button when value.X >= 0.5f != IsPressed:
                Edges.Add(value.X >= 0.5f);
                break;
            case ControlKind.Stick:
                value = WithoutDeadZone(value);
                break;
        }

        Value = value;
    }

    internal void EndTick(long frame)
    {
        if (Edges.Contains(true))
            PressedIn = frame;
        IsWritten = false;
        Edges.Clear();
        if (Kind == ControlKind.Delta)
            Value = Vector2.Zero;
    }

    /// <summary>A stick is never exactly at 0 when it rests, nor exactly at 1 when it is fully tilted.</summary>
    private static Vector2 WithoutDeadZone(Vector2 value)
    {
        const float least = 0.125f, most = 0.925f;
        var length = value.Length();
        return length < least ? Vector2.Zero : value / length * Math.Min((length - least) / (most - least), 1);
    }
}
