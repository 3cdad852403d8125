namespace Engine;

/// <summary>
/// Sets a control instead of a device, for a stick or button on the screen. If the component is disabled during a
/// press, the control returns to its default.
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
