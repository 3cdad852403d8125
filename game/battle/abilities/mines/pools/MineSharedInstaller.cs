namespace Vortane.Core.Network.Shared;

/// <summary>Binds the mines of a battle: their templates, and a pool for each.</summary>
public sealed class MineSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<Mine, PathPoolConfig>[] _pools = [];

    public override void InstallBindings() =>
        TemplatePools.Bind<MineTemplateRoster, MinePoolRepository, Mine>(Container, _pools);
}
