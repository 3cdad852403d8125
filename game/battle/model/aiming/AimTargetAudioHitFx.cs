/*
 * Offers the clips authored on a scene object, with the object's position at the time of asking.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <inheritdoc cref="IAimTargetAudioHitFx"/>
public sealed class AimTargetAudioHitFx : SceneComponent, IAimTargetAudioHitFx
{
    [Authored] private SoundClip[] _clips = [];

    public Vector3 Position => Transform.Position;

    public IReadOnlyList<SoundClip> Clips => _clips;
}
