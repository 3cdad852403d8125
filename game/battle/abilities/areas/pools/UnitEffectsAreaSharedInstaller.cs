namespace Vortane.Core.Network.Shared;

/// <summary>Binds the effect areas of a battle: their templates, and a pool for each.</summary>
public sealed class UnitEffectsAreaSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<UnitEffectsArea, PathPoolConfig>[] _pools = [];

    public override void InstallBindings() =>
        TemplatePools.Bind<UnitEffectsAreaTemplateRoster, UnitEffectsAreaPoolRepository, UnitEffectsArea>(Container, _pools);
}
