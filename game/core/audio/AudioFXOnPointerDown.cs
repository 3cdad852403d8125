/*
 * Plays its clip through the service's Fx pool on pointer down, ignoring the pointer.
 */
namespace Vortane.Core.Client.Audio;

public sealed class AudioFXOnPointerDown : AudioActivator, IPointerDown
{
    [Authored] private SoundClip _clip = null!;

    public void PointerDown(PointerEvent? pointer) => AudioService?.Fx.Play(_clip);
}
