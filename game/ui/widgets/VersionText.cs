namespace Vortane.Core.UI;

/// <summary>Shows which version is running, as far as players need it.</summary>
public sealed class VersionText : SceneComponent
{
    private const int VersionLength = 7;

    [Authored, Fill(From.Own)] public Text Text = null!;

    protected override void WhenStarted()
    {
        var version = World.Device.ApplicationVersion;
        Text.Content = version.Length > VersionLength ? version[..VersionLength] : version;
    }
}
