namespace Engine;

/// <summary>
/// The state of the player's devices. They are written to between ticks, by the window, by controls on the screen or
/// by a test; once a tick, before everything else, the actions are worked out from them.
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

    /// <summary>Gets all keys. While it is null, actions get them.</summary>
    public ITextReceiver? TextFocus { get; set; }

    /// <summary>
    /// Gets each pressed key that the text field doesn't use. While it is set, actions get no new input and the mouse is
    /// free: for a window that blocks everything behind it.
    /// </summary>
    public Action<string>? KeyCatcher { get; set; }

    /// <summary>Hides the cursor and lets the mouse turn the view.</summary>
    public bool CaptureCursor { get; set; }

    /// <summary>
    /// True while the way of the mouse goes to its "delta" control. Otherwise the mouse is a finger on the
    /// interface, and moving it turns nothing. The right button does so only where an action waits for it: no menu has one.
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

    /// <summary>The control of a path such as "&lt;Gamepad&gt;/leftStick"; null when no device has it.</summary>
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

    /// <summary>Writes a control's value. A path that names no control is ignored.</summary>
    public void Write(string path, Vector2 value)
    {
        // A key that was held when the keys were taken from the actions must still be released.
        if (value == Vector2.Zero || !Take(path))
            Find(path)?.Write(value);
    }

    public void Write(string path, float value) => Write(path, new Vector2(value, 0));

    public void Write(string path, bool pressed) => Write(path, pressed ? 1 : 0);

    public Vector2 Read(string path) => Find(path)?.Value ?? Vector2.Zero;

    /// <summary>Whether a key or button has been pressed in this tick. It is for keys that mean the same everywhere, as Escape does; what a player steers with are actions.</summary>
    public bool WasPressed(string path) => Find(path)?.PressedIn == _world.Clock.Frame;

    public void Type(string text)
    {
        using var entered = _world.Enter();
        TextFocus?.Type(text);
    }

    /// <summary>
    /// Lets go of everything, as when the window loses the focus. Actions under way are canceled: nobody let go on
    /// purpose.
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

    /// <summary>Gives a press to the text or the catcher that has the keys. False when it is for the actions.</summary>
    private bool Take(string path)
    {
        if (TextFocus is null && KeyCatcher is null)
            return false;
        if (!path.StartsWith(Keys, StringComparison.OrdinalIgnoreCase))
            return KeyCatcher is not null;
        // Keys come between two ticks, and their handlers run the game's code.
        using var entered = _world.Enter();
        var key = path[Keys.Length..];
        if (TextFocus?.PressKey(key) == true)
            return true;
        // A field may have let go of the keyboard with this key.
        if (KeyCatcher is null)
            return TextFocus is not null;
        KeyCatcher(key);
        return true;
    }
}
