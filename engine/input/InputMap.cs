/*
 * Builds a named set of actions and bindings from JSON, then switches the actions on and off as
 * one. The constructor reads the actions first, because each binding that is not a part is
 * attached to its action by name. Lookups search from the start, so the first match wins.
 */
using System.Text.Json;

namespace Engine;

/// <summary>A group of actions that are enabled and disabled together.</summary>
public sealed class InputMap
{
    private readonly List<InputAction> _actions = [];
    private readonly List<InputBinding> _bindings = [];

    internal InputMap(JsonElement json)
    {
        Name = json.GetProperty("name").GetString()!;
        foreach (var action in json.GetProperty("actions").EnumerateArray())
            _actions.Add(new InputAction(action));
        InputBinding? composite = null;
        foreach (var entry in json.GetProperty("bindings").EnumerateArray())
        {
            var binding = new InputBinding(entry);
            _bindings.Add(binding);
            if (binding.IsPart)
            {
                (composite ?? throw new FormatException($"{Name}: the binding {binding.Path} is a part, but no composite comes before it.")).Parts.Add(binding);
                continue;
            }

            // A composite takes the parts that follow it until the next other entry. After
            // composite, part, plain, this is null again, so a further part throws.
            composite = binding.IsComposite ? binding : null;
            this[binding.Action].Bindings.Add(binding);
        }
    }

    public string Name { get; }

    public IReadOnlyList<InputAction> Actions => _actions;

    /// <summary>All bindings. The parts of a direction follow it as separate bindings.</summary>
    public IReadOnlyList<InputBinding> Bindings => _bindings;

    public bool Enabled { get; private set; }

    public InputAction this[string name] =>
        _actions.Find(action => action.Name == name) ?? throw new ArgumentException($"The map {Name} has no action '{name}'.", nameof(name));

    public void Enable()
    {
        Enabled = true;
        _actions.ForEach(action => action.Enable());
    }

    public void Disable()
    {
        Enabled = false;
        _actions.ForEach(action => action.Disable());
    }

    /// <summary>
    /// Returns -1 and a null action if no binding has the path. The constructor attaches parts
    /// without looking up their action, so a part with an unknown action name throws here.
    /// </summary>
    internal int FindBinding(string path, out InputAction? action)
    {
        var index = _bindings.FindIndex(binding => binding.Path == path);
        action = index < 0 ? null : this[_bindings[index].Action];
        return index;
    }
}
