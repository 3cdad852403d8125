namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Binds the rules of cards on both sides of a battle.</summary>
public sealed class CardFeatureInstaller : AssetInstaller
{
    [Authored] private CardGlobalConfig _globalConfig = null!;

    public override void Install(Container container) => container.Bind<CardGlobalConfig>().ToInstance(_globalConfig);
}
