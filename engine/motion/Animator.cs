namespace Engine;

/// <summary>
/// Plays the clips of a controller by its parameters. A name that the controller does not know is ignored. When
/// the object is deactivated it returns to its first state and drops its triggers; other values stay.
/// </summary>
public sealed class Animator : SceneComponent, Roll<Animator>.IMember
{
    /// <summary>Seconds in which an upper layer comes and goes.</summary>
    private const float LayerFade = 0.12f;

    [Authored] private AnimatorController? _controller;

    private float[] _values = [];
    private Playing[] _layers = [];
    private PoseSet? _pose;
    private float[] _shares = [];

    int Roll<Animator>.IMember.Place { get; set; }

    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            _controller = value;
            Rebind();
        }
    }

    public void Set(string name, float value) => Write(name, value);

    public void Set(string name, bool value) => Write(name, value ? 1 : 0);

    public void Trigger(string name) => Write(name, 1);

    public void ResetTrigger(string name) => Write(name, 0);

    public bool Has(string name) => _controller?.IndexOf(name) >= 0;

    public float Get(string name) => _controller?.IndexOf(name) is { } index and >= 0 && index < _values.Length ? _values[index] : 0;

    /// <summary>The name of the state that a layer is in or goes to.</summary>
    public string StateOf(int layer = 0) => layer < _layers.Length ? _layers[layer].State?.Name ?? "" : "";

    /// <summary>Back to the first state and the default values.</summary>
    public void Rebind()
    {
        _pose = null;
        _values = _controller is null ? [] : [.. _controller.Parameters.Select(parameter => parameter.Default)];
        ToFirstStates();
    }

    /// <summary>Moves on and applies the pose at once, without raising events.</summary>
    public void Advance(float seconds) => Step(seconds, raise: false);

    internal void Step(float seconds, bool raise = true)
    {
        if (_controller is null)
            return;
        if (_layers.Length != _controller.Layers.Count)
            Rebind();
        _pose ??= new PoseSet(SceneObject);
        for (var i = 0; i < _layers.Length; i++)
        {
            ref var layer = ref _layers[i];
            var plan = _controller.Layers[i];
            var counts = plan.Over is null || Array.IndexOf(plan.Over, _layers[0].State?.Name) >= 0;
            layer.Presence = Math.Clamp(layer.Presence + (counts ? seconds : -seconds) / LayerFade, 0, 1);
            StepLayer(ref layer, plan, seconds, raise, isBase: i == 0);
        }

        _pose.Apply();
    }

    protected override void WhenCreated()
    {
        if (_values.Length == 0)
            Rebind();
    }

    protected override void WhenEnabled() => World.Motion.Animators.Add(this);

    protected override void WhenDisabled()
    {
        World.Motion.Animators.Remove(this);
        if (SceneObject.ActiveInScene)
            return;
        for (var i = 0; i < _values.Length; i++)
        {
            if (_controller!.Parameters[i].Kind == AnimatorController.ParameterKind.Trigger)
                _values[i] = 0;
        }

        ToFirstStates();
    }

    private void Write(string name, float value)
    {
        if (_controller is null)
            return;
        if (_values.Length != _controller.Parameters.Count)
            Rebind();
        if (_controller.IndexOf(name) is var index and >= 0)
            _values[index] = value;
    }

    private void ToFirstStates() =>
        _layers = _controller is null ? [] : [.. _controller.Layers.Select(layer => new Playing { State = layer.States.FirstOrDefault(), Presence = 1 })];

    private void StepLayer(ref Playing layer, AnimatorController.Layer plan, float seconds, bool raise, bool isBase)
    {
        if (layer.State is null)
            return;
        var before = layer.Time;
        var speed = SpeedOf(layer.State);
        layer.Time += seconds * speed;
        if (raise && layer.Time > before && Strongest(layer.State) is { } clip)
            ClipEvents.Raise(this, clip, layer.IsFresh ? -1 : before, layer.Time);
        layer.IsFresh = false;
        Choose(ref layer, plan);

        var weight = 1f;
        if (layer.Previous is { } previous)
        {
            layer.PreviousTime += seconds * SpeedOf(previous);
            layer.Mixed += seconds;
            weight = layer.MixSeconds > 0 ? Math.Min(layer.Mixed / layer.MixSeconds, 1) : 1;
            // A state without clips in an upper layer fades the layer out; the base never fades to nothing.
            var leaving = !isBase && layer.State!.Motions.Count == 0 ? 1 - weight : 1;
            WriteState(previous, layer.PreviousTime, leaving * layer.Presence, plan.Mask);
            if (weight >= 1)
                layer.Previous = null;
        }

        WriteState(layer.State!, layer.Time, weight * layer.Presence, plan.Mask);
    }

    private void Choose(ref Playing layer, AnimatorController.Layer plan)
    {
        for (var i = 0; i < plan.Transitions.Count; i++)
        {
            var transition = plan.Transitions[i];
            if (transition.From is null ? transition.To == layer.State!.Name : transition.From != layer.State!.Name)
                continue;
            if (transition.After is { } after && layer.Time < after * (Strongest(layer.State)?.Length ?? 0))
                continue;
            if (!Holds(transition) || plan.Find(transition.To) is not { } next)
                continue;
            TakeTriggers(transition);
            layer = new Playing
            {
                Presence = layer.Presence,
                State = next,
                IsFresh = true,
                Previous = layer.State,
                PreviousTime = layer.Time,
                MixSeconds = transition.Seconds,
            };
            return;
        }
    }

    private bool Holds(AnimatorController.Transition transition)
    {
        for (var i = 0; i < transition.When.Count; i++)
        {
            var index = _controller!.IndexOf(transition.When[i].Parameter);
            if (index < 0 || !transition.When[i].Holds(_controller.Parameters[index].Kind, _values[index]))
                return false;
        }

        return true;
    }

    private void TakeTriggers(AnimatorController.Transition transition)
    {
        for (var i = 0; i < transition.When.Count; i++)
        {
            var index = _controller!.IndexOf(transition.When[i].Parameter);
            if (_controller.Parameters[index].Kind == AnimatorController.ParameterKind.Trigger)
                _values[index] = 0;
        }
    }

    private float SpeedOf(AnimatorController.State state) => state.Speed * (state.SpeedBy is { } by ? Get(by) : 1);

    private void WriteState(AnimatorController.State state, double time, float weight, string[]? mask)
    {
        var motions = state.Motions;
        if (motions.Count == 0 || weight <= 0)
            return;
        var rest = Mix(state);
        for (var i = 0; i < motions.Count; i++)
        {
            // What is written later covers a part of this again.
            rest -= _shares[i];
            if (_shares[i] > 0)
                _pose!.Write(motions[i].Clip, InClip(motions[i].Clip, time), weight * _shares[i] / (1 - weight * Math.Max(rest, 0)), mask);
        }
    }

    private AnimationClip? Strongest(AnimatorController.State state)
    {
        if (state.Motions.Count == 0)
            return null;
        Mix(state);
        var strongest = 0;
        for (var i = 1; i < state.Motions.Count; i++)
        {
            if (_shares[i] > _shares[strongest])
                strongest = i;
        }

        return state.Motions[strongest].Clip;
    }

    /// <summary>Works out how much each motion of a state counts by its parameters; together they make 1, which is returned.</summary>
    private float Mix(AnimatorController.State state)
    {
        var motions = state.Motions;
        if (_shares.Length < motions.Count)
            _shares = new float[motions.Count];
        Array.Clear(_shares);
        if (state.Blend is null || motions.Count == 1)
            _shares[0] = 1;
        else if (state.BlendAcross is null)
            MixAlong(motions, Get(state.Blend));
        else
            MixAround(motions, new Vector2(Get(state.BlendAcross), Get(state.Blend)));
        return 1;
    }

    /// <summary>The two motions between which the value lies.</summary>
    private void MixAlong(IReadOnlyList<AnimatorController.Motion> motions, float value)
    {
        var next = 1;
        while (next < motions.Count - 1 && value >= motions[next].At)
            next++;
        var ratio = Math.Clamp((value - motions[next - 1].At) / (motions[next].At - motions[next - 1].At), 0, 1);
        (_shares[next - 1], _shares[next]) = (1 - ratio, ratio);
    }

    /// <summary>Every motion, the nearer the more.</summary>
    private void MixAround(IReadOnlyList<AnimatorController.Motion> motions, Vector2 value)
    {
        var sum = 0f;
        for (var i = 0; i < motions.Count; i++)
        {
            var distance = Vector2.DistanceSquared(value, new Vector2(motions[i].Across, motions[i].At));
            sum += _shares[i] = 1 / (distance * distance + 1e-4f);
        }

        for (var i = 0; i < motions.Count; i++)
            _shares[i] /= sum;
    }

    private static float InClip(AnimationClip clip, double time) =>
        clip.Loop && clip.Length > 0 ? (float)(time % clip.Length) : (float)Math.Min(time, clip.Length);

    private struct Playing
    {
        public AnimatorController.State? State, Previous;
        public double Time, PreviousTime;
        public float Mixed, MixSeconds;

        /// <summary>How much the layer counts at all.</summary>
        public float Presence;

        public bool IsFresh;
    }
}
