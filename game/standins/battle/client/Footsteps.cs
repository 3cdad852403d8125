namespace Vortane.Core;

/// <summary>Lets the steps of a unit be heard and seen. It stands beside the animator, whose clips say when a foot comes down.</summary>
public sealed class Footsteps : SceneComponent
{
    /// <summary>Seconds; two clips that mix must not make four feet.</summary>
    private const double LeastInterval = 0.2;

    private const int Puffs = 3;

    private AudioService? _audioService;
    private SoundClip[] _sounds = [];
    private ParticleSystem? _dust;
    private double _next;

    public void Init(AudioService? audioService, SoundClip[] sounds, ParticleSystem dust) =>
        (_audioService, _sounds, _dust) = (audioService, sounds, World.Copy(dust, Transform));

    [ClipEvent]
    public void FootStepAnimEvent()
    {
        if (World.Clock.Now < _next || _sounds.Length == 0)
            return;
        _next = World.Clock.Now + LeastInterval;
        _audioService?.SmallWorldFx.Play(_sounds[World.Sparks.Range(0, _sounds.Length)], Transform.Position);
        _dust?.Emit(Puffs);
    }
}
