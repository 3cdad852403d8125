/*
 * Names the sound that EventHandler plays if UseAudioFx is set and Clip isn't null.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

public sealed class EventAudioData
{
    [field: Authored] public bool UseAudioFx { get; init; }

    [field: Authored] public SoundClip? Clip { get; init; }
}
