using System.Text.Json;

namespace Engine;

/// <summary>
/// Actions and their bindings, read from a JSON text with maps, actions, bindings and control schemes. It works for the
/// world that created it, until it is disposed.
/// </summary>
public sealed class InputAsset : IDisposable
{
    private readonly World _world;
    private readonly List<InputMap> _maps = [];
    private readonly List<string> _schemes = [];
    private string? _scheme;
    private IReadOnlyList<InputDevice>? _devices;

    public InputAsset(World world, string json)
    {
        _world = world;
        using var document = JsonDocument.Parse(json);
        Name = document.RootElement.GetProperty("name").GetString()!;
        foreach (var map in document.RootElement.GetProperty("maps").EnumerateArray())
            _maps.Add(new InputMap(map));
        foreach (var scheme in document.RootElement.GetProperty("controlSchemes").EnumerateArray())
            _schemes.Add(scheme.GetProperty("name").GetString()!);
        world.Input.Add(this);
    }

    public string Name { get; }

    public IReadOnlyList<InputMap> Maps => _maps;

    public IReadOnlyList<string> ControlSchemes => _schemes;

    /// <summary>The control scheme whose bindings are used; null for all.</summary>
    public string? Scheme
    {
        get => _scheme;
        set
        {
            _scheme = value;
            Reset();
            Resolve();
        }
    }

    /// <summary>The devices that are used; null for all.</summary>
    public IReadOnlyList<InputDevice>? Devices
    {
        get => _devices;
        set
        {
            _devices = value;
            Reset();
            Resolve();
        }
    }

    /// <summary>Whether an enabled action uses the movement of the mouse.</summary>
    internal bool TurnsView => Actions.Any(static action => action is { Enabled: true, TakesDelta: true });

    public IEnumerable<InputAction> Actions => _maps.SelectMany(map => map.Actions);

    public IEnumerable<InputBinding> Bindings => _maps.SelectMany(map => map.Bindings);

    public InputMap FindMap(string name) =>
        _maps.Find(map => map.Name == name) ?? throw new ArgumentException($"{Name} has no map '{name}'.", nameof(name));

    public InputAction? FindAction(string nameOrId, bool throwIfNotFound = false) =>
        Actions.FirstOrDefault(action => action.Name == nameOrId || action.Id == nameOrId)
        ?? (throwIfNotFound ? throw new ArgumentException($"{Name} has no action '{nameOrId}'.", nameof(nameOrId)) : null);

    /// <summary>Finds the first binding with a path: its index within its map, or -1, and its action.</summary>
    public int FindBinding(string path, out InputAction? action)
    {
        foreach (var map in _maps)
        {
            var index = map.FindBinding(path, out action);
            if (index >= 0)
                return index;
        }

        action = null;
        return -1;
    }

    public void Enable() => _maps.ForEach(map => map.Enable());

    public void Disable() => _maps.ForEach(map => map.Disable());

    public void Dispose()
    {
        Disable();
        _world.Input.Remove(this);
    }

    /// <summary>Cancels all current actions, like <see cref="InputAction.Reset"/>.</summary>
    internal void Reset()
    {
        foreach (var action in Actions)
            action.Reset();
    }

    /// <summary>Finds the controls again after the devices have changed.</summary>
    internal void Resolve()
    {
        foreach (var action in Actions)
            action.Resolve(_world, this);
    }

    internal bool Allows(InputBinding binding, InputControl control) =>
        (_scheme is null || binding.Groups.Contains(_scheme)) && (_devices is null || _devices.Any(device => device.Controls.Contains(control)));

    internal void Evaluate(World world)
    {
        foreach (var map in _maps)
        {
            for (var i = 0; i < map.Actions.Count; i++)
                map.Actions[i].Evaluate(world);
        }
    }
}
