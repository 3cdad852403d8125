using System.Runtime.InteropServices;
using Engine.Network;

namespace Engine;

/// <summary>
/// Plays the clips of a controller depending on its parameters. Unknown parameter names are ignored. When the object is
/// deactivated, the animator returns to its first state and resets its triggers, but keeps all other values.
/// </summary>
public sealed class Animator : SceneComponent, Roll<Animator>.IMember
{
    /// <summary>The time in seconds over which upper layers fade in and out.</summary>
    private const float LayerFade = 0.12f;

    /// <summary>Longer times are divided into several steps, so that all states in between are passed.</summary>
    private const float LongestStep = 0.1f;

    [Authored] private AnimatorController? _controller;

    private readonly List<(AnimationClip Clip, double From, double To)> _passed = [];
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

    /// <summary>The hash of a parameter's name, with which the parameter is found faster.</summary>
    public static int HashOf(string name) => (int)NetNames.Hash(name);

    public void Set(string name, float value) => Write(IndexOf(name), value);

    public void Set(int hash, float value) => Write(IndexOf(hash), value);

    public void Set(string name, bool value) => Write(IndexOf(name), value ? 1 : 0);

    public void Set(int hash, bool value) => Write(IndexOf(hash), value ? 1 : 0);

    public void Trigger(string name) => Write(IndexOf(name), 1);

    public void Trigger(int hash) => Write(IndexOf(hash), 1);

    public void ResetTrigger(string name) => Write(IndexOf(name), 0);

    public void ResetTrigger(int hash) => Write(IndexOf(hash), 0);

    public void ResetTriggers()
    {
        for (var i = 0; i < _values.Length; i++)
        {
            if (IsTrigger(i))
                _values[i] = 0;
        }
    }

    public bool Has(string name) => IndexOf(name) >= 0;

    public bool Has(int hash) => IndexOf(hash) >= 0;

    public float Get(string name) => IndexOf(name) is >= 0 and var index && index < _values.Length ? _values[index] : 0;

    /// <summary>The name of the state in which a layer is, or to which it is changing.</summary>
    public string StateOf(int layer = 0) => layer < _layers.Length ? _layers[layer].State?.Name ?? "" : "";

    /// <summary>Returns to the first state and the default values.</summary>
    public void Rebind()
    {
        _pose = null;
        _values = _controller is null ? [] : [.. _controller.Parameters.Select(parameter => parameter.Default)];
        ToFirstStates();
    }

    /// <summary>Advances the time and applies the pose at once, without raising events.</summary>
    public void Advance(float seconds) => Step(seconds, raises: false);

    internal void Step(float seconds, bool raises = true)
    {
        if (_controller is null)
            return;
        if (_layers.Length != _controller.Layers.Count)
            Rebind();
        for (; seconds > LongestStep; seconds -= LongestStep)
            MoveOn(LongestStep, raises);
        MoveOn(seconds, raises);

        _pose ??= new PoseSet(SceneObject);
        for (var i = 0; i < _layers.Length; i++)
            WriteLayer(_layers[i], _controller.Layers[i].Mask, isBase: i == 0);
        _pose.Apply();

        // Events are raised last, because their handlers can do anything, even with this animator.
        if (!raises)
            return;
        foreach (var (clip, from, to) in _passed)
            ClipEvents.Raise(this, clip, from, to);
        _passed.Clear();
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
        ResetTriggers();
        ToFirstStates();
    }

    private int IndexOf(string name) => _controller?.IndexOf(name) ?? -1;

    private int IndexOf(int hash) => _controller?.IndexOf(hash) ?? -1;

    private void Write(int index, float value)
    {
        if (index < 0)
            return;
        if (_values.Length != _controller!.Parameters.Count)
            Rebind();
        _values[index] = value;
    }

    private void ToFirstStates() => _layers = _controller is null ? []
        : [.. _controller.Layers.Select(layer => new Playing { State = layer.States.FirstOrDefault(), Presence = 1, IsFresh = true })];

    private void MoveOn(float seconds, bool raises)
    {
        for (var i = 0; i < _layers.Length; i++)
        {
            ref var layer = ref _layers[i];
            var plan = _controller!.Layers[i];
            var counts = plan.Over is null || Array.IndexOf(plan.Over, _layers[0].State?.Name) >= 0;
            layer.Presence = Math.Clamp(layer.Presence + (counts ? seconds : -seconds) / LayerFade, 0, 1);
            if (layer.State is null)
                continue;
            Choose(ref layer, plan);
            var before = layer.IsFresh ? -1 : layer.Time;
            layer.IsFresh = false;
            layer.Time += seconds * SpeedOf(layer.State!);
            if (raises && Strongest(layer.State!) is { Events.Count: > 0 } clip)
                _passed.Add((clip, before, layer.Time));
            if (layer.Replaced is not { Count: > 0 } replaced)
                continue;
            layer.Mixed += seconds;
            foreach (ref var other in CollectionsMarshal.AsSpan(replaced))
            {
                other.Time += seconds * SpeedOf(other.State!);
                other.Mixed += seconds;
            }

            replaced.RemoveRange(0, layer.Share < 1 ? Math.Max(replaced.FindLastIndex(static other => other.Share >= 1), 0) : replaced.Count);
        }
    }

    private void WriteLayer(in Playing layer, string[]? mask, bool isBase)
    {
        if (layer.State is null)
            return;
        var replaced = CollectionsMarshal.AsSpan(layer.Replaced);
        for (var i = 0; i < replaced.Length; i++)
        {
            var weight = replaced[i].Share;
            // In an upper layer, a state without clips fades the layer out. The lowest layer never fades out.
            for (var next = i + 1; next <= replaced.Length && !isBase; next++)
            {
                ref readonly var later = ref next < replaced.Length ? ref replaced[next] : ref layer;
                weight *= later.State!.Motions.Count == 0 ? 1 - later.Share : 1;
            }

            WriteState(replaced[i].State!, replaced[i].Time, weight * layer.Presence, mask);
        }

        WriteState(layer.State, layer.Time, layer.Share * layer.Presence, mask);
    }

    private void Choose(ref Playing layer, AnimatorController.Layer plan)
    {
        for (var i = 0; i < plan.Transitions.Count; i++)
        {
            var transition = plan.Transitions[i];
            var here = layer.State!.Name;
            if (transition.From is not null && transition.From != here)
                continue;
            if (transition.After is { } after && layer.Time < after * (Strongest(layer.State)?.Length ?? 0))
                continue;
            if (!Holds(transition, out var isTriggered) || plan.Find(transition.To) is not { } next)
                continue;
            if (transition.From is null && transition.To == here && !isTriggered)
                continue;
            TakeTriggers(transition);
            var replaced = layer.Replaced ?? [];
            replaced.Add(layer with { Replaced = null });
            layer = new Playing
            {
                Presence = layer.Presence,
                State = next,
                IsFresh = true,
                Replaced = replaced,
                MixSeconds = transition.Seconds,
            };
            return;
        }
    }

    private bool Holds(AnimatorController.Transition transition, out bool isTriggered)
    {
        isTriggered = false;
        for (var i = 0; i < transition.When.Count; i++)
        {
            var index = IndexOf(transition.When[i].Parameter);
            if (index < 0 || !transition.When[i].Holds(_controller!.Parameters[index].Kind, _values[index]))
                return false;
            isTriggered |= IsTrigger(index);
        }

        return true;
    }

    private void TakeTriggers(AnimatorController.Transition transition)
    {
        for (var i = 0; i < transition.When.Count; i++)
        {
            var index = IndexOf(transition.When[i].Parameter);
            if (IsTrigger(index))
                _values[index] = 0;
        }
    }

    private bool IsTrigger(int index) => _controller!.Parameters[index].Kind == AnimatorController.ParameterKind.Trigger;

    private float SpeedOf(AnimatorController.State state) => state.Speed * (state.SpeedBy is { } by ? Get(by) : 1);

    private void WriteState(AnimatorController.State state, double time, float weight, string[]? mask)
    {
        var motions = state.Motions;
        if (motions.Count == 0 || weight <= 0)
            return;
        Mix(state);
        var rest = 1f;
        for (var i = 0; i < motions.Count; i++)
        {
            // Motions written later replace a part of this one, so this one gets more weight.
            rest -= _shares[i];
            if (_shares[i] > 0)
                _pose!.Write(motions[i].Clip, motions[i].Clip.PlaceAt(time), weight * _shares[i] / (1 - weight * Math.Max(rest, 0)), mask);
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

    /// <summary>Calculates the weights of a state's motions from its parameters. Their sum is 1.</summary>
    private void Mix(AnimatorController.State state)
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
    }

    /// <summary>Mixes the two motions between which the value is.</summary>
    private void MixAlong(IReadOnlyList<AnimatorController.Motion> motions, float value)
    {
        var next = 1;
        while (next < motions.Count - 1 && value >= motions[next].At)
            next++;
        var ratio = Math.Clamp((value - motions[next - 1].At) / (motions[next].At - motions[next - 1].At), 0, 1);
        (_shares[next - 1], _shares[next]) = (1 - ratio, ratio);
    }

    /// <summary>Mixes all motions. Nearer ones get more weight.</summary>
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

    private struct Playing
    {
        public AnimatorController.State? State;
        public double Time;

        /// <summary>
        /// The states that it is still replacing, the oldest first. If it came before the last change had ended, there are
        /// several; without all of them, the pose would jump.
        /// </summary>
        public List<Playing>? Replaced;

        /// <summary>For how long it has been replacing them, and how long that takes.</summary>
        public float Mixed, MixSeconds;

        /// <summary>The weight of the whole layer.</summary>
        public float Presence;

        public bool IsFresh;

        /// <summary>How much of the states before it is replaced.</summary>
        public readonly float Share => Mixed < MixSeconds ? Mixed / MixSeconds : 1;
    }
}
