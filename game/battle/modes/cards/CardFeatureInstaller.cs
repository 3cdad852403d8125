namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Binds the rules of cards on both sides of a battle.</summary>
public sealed class CardFeatureInstaller : CustomScriptableInstaller
{
    [Authored] private CardGlobalConfig _globalConfig = null!;

    public override void InstallBindings() => Container.Bind<CardGlobalConfig>().ToInstance(_globalConfig);
}
