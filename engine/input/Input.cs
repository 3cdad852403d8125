namespace Engine;

/// <summary>
/// The state of the player's devices. The window, controls on the screen or tests change it between ticks. At the
/// beginning of each tick, the actions are updated from it.
/// </summary>
public sealed class Input
{
    private const string Keys = "<Keyboard>/";

    private readonly World _world;
    private readonly List<InputDevice> _devices = [InputDevice.Keyboard(), InputDevice.Mouse(), InputDevice.Gamepad()];
    private readonly List<InputAsset> _assets = [];
    private bool _isCutOff;

    internal Input(World world) => _world = world;

    public IReadOnlyList<InputDevice> Devices => _devices;

    /// <summary>The text field that receives all keys. While it is null, actions receive them.</summary>
    public ITextReceiver? TextFocus { get; set; }

    /// <summary>
    /// Called for each pressed key that the text field doesn't use. While it is set, actions receive no new input and
    /// the mouse is free. It is for windows that block everything behind them.
    /// </summary>
    public Action<string>? KeyCatcher { get; set; }

    /// <summary>Whether the cursor is hidden and the mouse turns the view.</summary>
    public bool CaptureCursor { get; set; }

    /// <summary>
    /// Whether movements of the mouse go to its "delta" control. Otherwise the mouse points at the interface and
    /// doesn't turn the view. Holding the right button is like <see cref="CaptureCursor"/>, but only while an enabled
    /// action uses the movements, which is never the case in menus.
    /// </summary>
    public bool MouseTurnsView => KeyCatcher is null && (CaptureCursor || Find("<Mouse>/rightButton")!.IsPressed && _assets.Exists(static asset => asset.TurnsView));

    public void AddDevice(InputDevice device)
    {
        if (_devices.Exists(other => other.Layout == device.Layout))
            throw new InvalidOperationException($"There is a device {device.Layout} already.");
        _devices.Add(device);
        foreach (var asset in _assets)
            asset.Resolve();
    }

    /// <summary>Finds a control by a path such as "&lt;Gamepad&gt;/leftStick"; null if no device has it.</summary>
    public InputControl? Find(string path)
    {
        var end = path.IndexOf(">/", StringComparison.Ordinal);
        if (end < 1 || path[0] != '<')
            return null;
        foreach (var device in _devices)
        {
            if (path.AsSpan(1, end - 1).Equals(device.Layout, StringComparison.OrdinalIgnoreCase))
                return device.Find(path.AsSpan(end + 2));
        }

        return null;
    }

    /// <summary>Sets the value of a control. Paths without a control are ignored.</summary>
    public void Write(string path, Vector2 value)
    {
        // A key that was pressed while actions still received keys must be released there, too.
        if (value == Vector2.Zero || !Intercept(path))
            Find(path)?.Write(value);
    }

    public void Write(string path, float value) => Write(path, new Vector2(value, 0));

    public void Write(string path, bool pressed) => Write(path, pressed ? 1 : 0);

    public Vector2 Read(string path) => Find(path)?.Value ?? Vector2.Zero;

    /// <summary>
    /// Whether a key or button has been pressed in this tick. This is for keys with a fixed meaning, such as Escape.
    /// For everything else use actions.
    /// </summary>
    public bool WasPressed(string path) => Find(path)?.PressedIn == _world.Clock.Frame;

    public void Type(string text)
    {
        using var entered = _world.Enter();
        TextFocus?.Type(text);
    }

    /// <summary>
    /// Releases everything, for example when the window loses the focus. Current actions are cancelled, because the
    /// player hasn't released them on purpose.
    /// </summary>
    public void ReleaseAll()
    {
        _isCutOff = true;
        foreach (var device in _devices)
        {
            foreach (var control in device.Controls)
            {
                if (control.Value != Vector2.Zero)
                    control.Write(control.Kind == ControlKind.Delta ? -control.Value : Vector2.Zero);
            }
        }
    }

    internal void Add(InputAsset asset)
    {
        asset.Resolve();
        _assets.Add(asset);
    }

    internal void Remove(InputAsset asset) => _assets.Remove(asset);

    internal void Evaluate()
    {
        if (_isCutOff)
            _assets.ForEach(static asset => asset.Reset());
        _isCutOff = false;
        for (var i = 0; i < _assets.Count; i++)
            _assets[i].Evaluate(_world);
        foreach (var device in _devices)
        {
            for (var i = 0; i < device.Controls.Count; i++)
            {
                if (device.Controls[i].IsWritten)
                    device.Controls[i].EndTick(_world.Clock.Frame);
            }
        }
    }

    /// <summary>Passes a pressed key to the text field or the catcher. False if it is for the actions.</summary>
    private bool Intercept(string path)
    {
        if (TextFocus is null && KeyCatcher is null)
            return false;
        if (!path.StartsWith(Keys, StringComparison.OrdinalIgnoreCase))
            return KeyCatcher is not null;
        // Keys arrive between two ticks, and their handlers run code of the game.
        using var entered = _world.Enter();
        var key = path[Keys.Length..];
        if (TextFocus?.PressKey(key) == true)
            return true;
        // The text field may have lost the focus with this key.
        if (KeyCatcher is null)
            return TextFocus is not null;
        KeyCatcher(key);
        return true;
    }
}
