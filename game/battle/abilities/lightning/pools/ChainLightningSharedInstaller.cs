namespace Vortane.Core.Network.Shared;

/// <summary>Binds the chain lightnings of a battle: their templates, and a pool for each.</summary>
public sealed class ChainLightningSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<ChainLightning, PathPoolConfig>[] _pools = [];

    public override void InstallBindings() =>
        TemplatePools.Bind<ChainLightningTemplateRoster, ChainLightningPoolRepository, ChainLightning>(Container, _pools);
}
