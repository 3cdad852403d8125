namespace Engine;

/// <summary>
/// Writes to a control in a device's place: a stick or button drawn on the screen. Whatever ends it in the middle
/// of a press, the control goes back to its default.
/// </summary>
public class OnScreenControl : SceneComponent
{
    [Authored] private string _path = "";
    private bool _isMoved;

    /// <summary>May change at run time.</summary>
    public string Path
    {
        get => _path;
        set
        {
            if (_path == value)
                return;
            Release();
            _path = value;
        }
    }

    public void Write(Vector2 value)
    {
        if (!IsWorking)
            return;
        _isMoved = value != Vector2.Zero;
        World.Input.Write(_path, value);
    }

    public void Write(bool pressed) => Write(pressed ? Vector2.UnitX : Vector2.Zero);

    protected override void WhenDisabled() => Release();

    private void Release()
    {
        if (!_isMoved)
            return;
        _isMoved = false;
        if (World.Input.Find(_path) is { Kind: not ControlKind.Delta })
            World.Input.Write(_path, Vector2.Zero);
    }
}
