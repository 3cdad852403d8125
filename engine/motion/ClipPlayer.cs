/*
 * Moves a clip forward by the seconds of a tick, applies its pose and then raises the events just
 * passed. While enabled, the component is in World.Motion.Players, from where MotionStage steps
 * it. _time runs on through all rounds of a looping clip; PlaceAt gets the place in the clip from
 * it, while ClipEvents needs it as it is.
 */
namespace Engine;

/// <summary>Plays one clip on its object, without states.</summary>
public sealed class ClipPlayer : SceneComponent, Roll<ClipPlayer>.IMember
{
    [Authored] private AnimationClip? _clip;
    [Authored] private bool _playsOnActivate = true;

    private PoseSet? _pose;
    private double _time;
    private bool _isFresh;

    int Roll<ClipPlayer>.IMember.Place { get; set; }

    public AnimationClip? Clip
    {
        get => _clip;
        set
        {
            _clip = value;
            _time = 0;
        }
    }

    public float Length => _clip?.Length ?? 0;

    public bool IsPlaying { get; private set; }

    /// <summary>Plays the clip from the beginning.</summary>
    public void Play()
    {
        _time = 0;
        _isFresh = true;
        IsPlaying = _clip is not null;
    }

    /// <summary>Stops at the current position.</summary>
    public void Stop() => IsPlaying = false;

    internal void Step(float seconds)
    {
        if (!IsPlaying || _clip is null)
            return;
        var clip = _clip;
        // Only events later than this are raised, so -1 includes those at 0 in the first step.
        var before = _isFresh ? -1 : _time;
        _isFresh = false;
        _time += seconds;
        _pose ??= new PoseSet(SceneObject);
        _pose.Write(clip, clip.PlaceAt(_time), 1);
        _pose.Apply();
        // Cleared before the events are raised, so that a method which calls Play again keeps the
        // clip playing.
        if (!clip.Loop && _time >= clip.Length)
            IsPlaying = false;
        ClipEvents.Raise(this, clip, before, _time);
    }

    protected override void WhenEnabled()
    {
        World.Motion.Players.Add(this);
        if (_playsOnActivate)
            Play();
    }

    protected override void WhenDisabled()
    {
        World.Motion.Players.Remove(this);
        IsPlaying = false;
    }
}
