/*
 * Turns events of a unit into sounds played at its position. Init subscribes to behaviour changes
 * and begun actions, which choose the melee, death, damage or dodge clips, while steps come from
 * the animation clips through FootStepAnimEvent. All of them end in Play, which picks one clip at
 * random. Init must run first, because it supplies the audio service.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// All sounds of a unit except its shots. It is on the same object as the animator, whose clips report each step.
/// </summary>
public sealed class UnitAudioFx : UnitNetworkComponent
{
    /// <summary>In seconds: when two clips are blended, both report their steps.</summary>
    private const float StepMinInterval = 0.3f;

    [Authored] private SoundClip[] _meleeAttack = [];
    [Authored] private SoundClip[] _death = [];
    [Authored] private SoundClip[] _footStep = [];
    [Authored] private SoundClip[] _damage = [];
    [Authored] private SoundClip[] _dodge = [];

    private AudioService? _audioService;
    private double _stepNextTime;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        _audioService = audioService;
        var (state, actions) = (Unit!.UnitNetworkState, Unit.UnitActionState);
        Subscriptions.Add<Action>(OnBehaviourStateChanged, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        Subscriptions.Add<Action<UnitActionConfig>>(OnActionBegun, on => actions.ActionBegun += on, off => actions.ActionBegun -= off);
    }

    [ClipEvent]
    public void FootStepAnimEvent()
    {
        // A step reported at 10.0 s silences one at 10.2 s, but one at 10.4 s is heard. Ignored
        // steps don't extend the pause.
        if (_footStep.Length == 0 || World.Clock.Now < _stepNextTime)
            return;
        _stepNextTime = World.Clock.Now + StepMinInterval;
        Play(_footStep);
    }

    private void OnBehaviourStateChanged()
    {
        var state = Unit!.CurrentBehaviourState;
        if (state == BehaviourState.Dead)
            PlayDeath();
        else if (state == BehaviourState.MeleeAttack)
            Play(_meleeAttack);
    }

    private void PlayDeath()
    {
        if (Unit!.UnitNetworkState.IsInLastPhase)
            Play(_death);
    }

    private void OnActionBegun(UnitActionConfig action)
    {
        // The range depends on the numeric order of the enum: values between these two count as
        // damage.
        if (action.Type is >= UnitActionTypes.LowDamage and <= UnitActionTypes.UltraDamage)
            Play(_damage);
        else if (action.Type == UnitActionTypes.Dodge)
            Play(_dodge);
    }

    private void Play(SoundClip[] clips)
    {
        // An empty array means silence. Without an audio service the arguments aren't evaluated
        // either, so no random number is drawn.
        if (clips.Length > 0)
            _audioService?.SmallWorldFx.Play(clips[World.Sparks.Range(0, clips.Length)], Transform.Position);
    }
}
