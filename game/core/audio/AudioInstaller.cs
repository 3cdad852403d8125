namespace Vortane.Core.Client.Audio;

/// <summary>Makes the sound service, which stays as long as the installer's object.</summary>
public sealed class AudioInstaller : SceneInstaller
{
    [Authored] private AudioService _audioServiceTemplate = null!;

    public override void Install(Container container) =>
        container.Bind<AudioService>().ToInstance(World.Copy(_audioServiceTemplate, Transform));
}
