namespace Vortane.Core.Network.Client;

/// <summary>Names the shields that clients can be told to make.</summary>
public sealed class ShieldClientInstaller : CustomScriptableInstaller
{
    [Authored] private Shield[] _templates = [];

    public override void InstallBindings() => Container.Bind<IReadOnlyList<Shield>>().ToInstance(_templates);
}
