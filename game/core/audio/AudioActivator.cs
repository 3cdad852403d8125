namespace Vortane.Core.Client.Audio;

/// <summary>Plays a sound from a scene or a screen. Where there is no sound service it stays silent.</summary>
public abstract class AudioActivator : SceneComponent
{
    protected AudioService? AudioService { get; private set; }

    [Inject]
    public void ComponentConstructor(AudioService? audioService = null) => AudioService = audioService;
}
