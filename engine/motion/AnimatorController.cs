namespace Engine;

/// <summary>The states of an animator in each layer, and the transitions between them.</summary>
public sealed class AnimatorController : Asset, INormalised
{
    [Authored] private Parameter[] _parameters = [];
    [Authored] private Layer[] _layers = [];

    /// <summary>The controller on which this one is based; only <see cref="_instead"/> differs.</summary>
    [Authored] private AnimatorController? _like;

    [Authored] private Replacement[] _instead = [];

    private Dictionary<string, int>? _byName;
    private Dictionary<int, int>? _byHash;

    public IReadOnlyList<Parameter> Parameters => _parameters;

    /// <summary>The first layer animates the whole body. Later ones override it for the objects in their masks.</summary>
    public IReadOnlyList<Layer> Layers => _layers;

    void INormalised.Normalise(string address)
    {
        if (_like is null)
            return;
        if (_like._like is not null)
            throw new InvalidOperationException("A controller can't be \"like\" one that is \"like\" another one itself.");
        foreach (var replacement in _instead)
        {
            if (!_like._layers.Any(layer => layer.Find(replacement.State) is not null))
                throw new InvalidOperationException($"There is no state '{replacement.State}' in the other controller.");
        }

        _parameters = _like._parameters;
        _layers = [.. _like._layers.Select(layer => layer.With(_instead))];
    }

    /// <summary>The index of a parameter, or -1.</summary>
    internal int IndexOf(string name)
    {
        _byName ??= Enumerable.Range(0, _parameters.Length).ToDictionary(i => _parameters[i].Name);
        return _byName.TryGetValue(name, out var index) ? index : -1;
    }

    internal int IndexOf(int hash)
    {
        _byHash ??= Enumerable.Range(0, _parameters.Length).ToDictionary(i => Animator.HashOf(_parameters[i].Name));
        return _byHash.TryGetValue(hash, out var index) ? index : -1;
    }

    public enum ParameterKind
    {
        Float,
        Bool,

        /// <summary>Stays set until a transition uses it.</summary>
        Trigger,
    }

    public sealed class Parameter
    {
        [Authored] private string _name = "";
        [Authored] private ParameterKind _kind;
        [Authored] private float _default;

        public string Name => _name;
        public ParameterKind Kind => _kind;
        public float Default => _default;
    }

    /// <summary>Other motions for a state, with the same parameters.</summary>
    public sealed class Replacement
    {
        [Authored] private string _state = "";
        [Authored] private Motion[] _motions = [];
        [Authored] private float _speed = 1;

        public string State => _state;
        public Motion[] Motions => _motions;
        public float Speed => _speed;
    }

    public sealed class Layer
    {
        /// <summary>The names of the objects that the layer animates, with everything below them; null for all.</summary>
        [Authored] private string[]? _mask;

        /// <summary>The layer only applies while the first layer is in one of these states; null for always.</summary>
        [Authored] private string[]? _over;

        /// <summary>The layer begins in the first state. If a state has no clips, the layers below are visible.</summary>
        [Authored] private State[] _states = [];

        [Authored] private Transition[] _transitions = [];

        public string[]? Mask => _mask;
        public string[]? Over => _over;
        public IReadOnlyList<State> States => _states;
        public IReadOnlyList<Transition> Transitions => _transitions;

        internal Layer With(Replacement[] replacements)
        {
            var layer = (Layer)MemberwiseClone();
            layer._states = [.. _states.Select(state => Array.Find(replacements, replacement => replacement.State == state.Name) is { } other ? state.With(other) : state)];
            return layer;
        }

        internal State? Find(string name)
        {
            foreach (var state in _states)
            {
                if (state.Name == name)
                    return state;
            }

            return null;
        }
    }

    public sealed class State
    {
        [Authored] private string _name = "";
        [Authored] private Motion[] _motions = [];

        /// <summary>The parameter that determines the mixture of the motions, by their <see cref="Motion.At"/>.</summary>
        [Authored] private string? _blend;

        /// <summary>
        /// A second such parameter, for their <see cref="Motion.Across"/>, for example to walk forwards and sideways at
        /// once.
        /// </summary>
        [Authored] private string? _blendAcross;

        [Authored] private float _speed = 1;

        /// <summary>The parameter that multiplies the speed.</summary>
        [Authored] private string? _speedBy;

        public string Name => _name;
        public IReadOnlyList<Motion> Motions => _motions;
        public string? Blend => _blend;
        public string? BlendAcross => _blendAcross;
        public float Speed => _speed;
        public string? SpeedBy => _speedBy;

        internal State With(Replacement other)
        {
            var state = (State)MemberwiseClone();
            (state._motions, state._speed) = (other.Motions, other.Speed);
            return state;
        }
    }

    public sealed class Motion
    {
        [Authored] private AnimationClip _clip = null!;
        [Authored] private float _at;
        [Authored] private float _across;

        public AnimationClip Clip => _clip;
        public float At => _at;
        public float Across => _across;
    }

    public sealed class Transition
    {
        /// <summary>
        /// The state before the transition. Without it, the transition starts from any state, but only leads back into
        /// the same one with a trigger.
        /// </summary>
        [Authored] private string? _from;

        [Authored] private string _to = "";
        [Authored] private Condition[] _when = [];

        /// <summary>The part of the state's length that has to be played first; 1 is all of it.</summary>
        [Authored] private float? _after;

        /// <summary>The duration of the transition.</summary>
        [Authored] private float _seconds = 0.12f;

        public string? From => _from;
        public string To => _to;
        public IReadOnlyList<Condition> When => _when;
        public float? After => _after;
        public float Seconds => _seconds;
    }

    public sealed class Condition
    {
        [Authored] private string _parameter = "";
        [Authored] private float? _above;
        [Authored] private float? _below;

        /// <summary>The value for a bool. A trigger needs none.</summary>
        [Authored] private bool _is = true;

        public string Parameter => _parameter;

        internal bool Holds(ParameterKind kind, float value) => kind == ParameterKind.Float
            ? (_above is null || value > _above) && (_below is null || value < _below)
            : value != 0 == _is;
    }
}
