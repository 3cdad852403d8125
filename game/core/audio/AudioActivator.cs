namespace Vortane.Core.Client.Audio;

/// <summary>Something in a scene or a screen that makes itself heard. Where there is no sound service it stays silent.</summary>
public abstract class AudioActivator : SceneComponent
{
    protected AudioService? AudioService { get; private set; }

    [Inject]
    public void ComponentConstructor(AudioService? audioService = null) => AudioService = audioService;
}
