/*
 * Plays its clip through the service's Fx pool on a click, ignoring the pointer.
 */
namespace Vortane.Core.Client.Audio;

public sealed class AudioFXOnPointerClick : AudioActivator, IClick
{
    [Authored] private SoundClip _clip = null!;

    public void Click(PointerEvent? pointer) => AudioService?.Fx.Play(_clip);
}
