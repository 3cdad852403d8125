namespace Vortane.Core.Network.Shared;

/// <summary>Binds the rocket strikes of a battle and their rockets: their templates, and a pool for each.</summary>
public sealed class RocketStrikeSharedInstaller : CustomScriptableInstaller
{
    [Authored] private TemplatePoolConfig<RocketStrike, PathPoolConfig>[] _strikePools = [];
    [Authored] private TemplatePoolConfig<RocketStrikeProjectile, PathPoolConfig>[] _projectilePools = [];

    public override void InstallBindings()
    {
        TemplatePools.Bind<RocketStrikeTemplateRoster, RocketStrikePoolRepository, RocketStrike>(Container, _strikePools);
        TemplatePools.Bind<RocketStrikeProjectileTemplateRoster, RocketStrikeProjectilePoolRepository, RocketStrikeProjectile>(Container, _projectilePools);
    }
}
