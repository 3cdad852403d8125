namespace Vortane.Core.Network.Client;

/// <summary>Lists the shields that clients can create.</summary>
public sealed class ShieldClientInstaller : CustomScriptableInstaller
{
    [Authored] private Shield[] _templates = [];

    public override void InstallBindings() => Container.Bind<IReadOnlyList<Shield>>().ToInstance(_templates);
}
