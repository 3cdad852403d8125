using System.Collections;

namespace Vortane.Core.Systems.Input;

/// <summary>
/// All actions that a player's devices can trigger in a battle. VortaneInput.json assigns keys, sticks and buttons on
/// the screen to them; this class finds the actions.
/// </summary>
public sealed class CoreInput : IEnumerable<InputAction>, IDisposable
{
    private const string Resource = "VortaneInput.json";

    public CoreInput(World world)
    {
        // The controls on the screen write to this device, and bindings look for its controls.
        Mobile.Of(world);
        Asset = new InputAsset(world, Read());
        Player = new PlayerActions(Asset.FindMap("Player"));
        UI = new UIActions(Asset.FindMap("UI"));
    }

    public InputAsset Asset { get; }

    /// <summary>The controls of the battle.</summary>
    public PlayerActions Player { get; }

    /// <summary>Pointers and navigation in menus.</summary>
    public UIActions UI { get; }

    public string KeyboardMouseScheme => Scheme("Keyboard&Mouse");
    public string GamepadScheme => Scheme("Gamepad");
    public string TouchScheme => Scheme("Touch");
    public string MobileScheme => Scheme("Mobile");

    /// <inheritdoc cref="InputAsset.Scheme"/>
    public string? BindingMask
    {
        get => Asset.Scheme;
        set => Asset.Scheme = value;
    }

    /// <inheritdoc cref="InputAsset.Devices"/>
    public IReadOnlyList<InputDevice>? Devices
    {
        get => Asset.Devices;
        set => Asset.Devices = value;
    }

    public IReadOnlyList<string> ControlSchemes => Asset.ControlSchemes;

    public IEnumerable<InputBinding> Bindings => Asset.Bindings;

    public bool Contains(InputAction action) => Asset.Actions.Contains(action);

    public InputAction? FindAction(string nameOrId, bool throwIfNotFound = false) => Asset.FindAction(nameOrId, throwIfNotFound);

    /// <summary>Finds the binding of a control: its index and the action, or -1 and null.</summary>
    public int FindBinding(string path, out InputAction? action) => Asset.FindBinding(path, out action);

    public void Enable() => Asset.Enable();

    public void Disable() => Asset.Disable();

    public void Dispose() => Asset.Dispose();

    public IEnumerator<InputAction> GetEnumerator() => Asset.Actions.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static string Read()
    {
        using var stream = typeof(CoreInput).Assembly.GetManifestResourceStream(Resource)
            ?? throw new InvalidOperationException($"The program was built without {Resource}.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    private string Scheme(string name) => Asset.ControlSchemes.Single(scheme => scheme == name);
}
