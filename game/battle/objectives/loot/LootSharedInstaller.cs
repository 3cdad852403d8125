/*
 * Binds a single view factory, and the loot template and view settings as existing instances.
 */
namespace Vortane.Core.Network.Shared;

/// <summary>Binds what loot is made of.</summary>
public sealed class LootSharedInstaller : CustomScriptableInstaller
{
    [Authored] private Loot _lootTemplate = null!;
    [Authored] private LootViewsConfig _lootViewsConfig = null!;

    public override void InstallBindings()
    {
        Container.Bind<LootViewFactory>().ToSelf().Single();
        // Resolving Loot gives the template, not a piece on the ground.
        Container.Bind<Loot>().ToInstance(_lootTemplate);
        Container.Bind<LootViewsConfig>().ToInstance(_lootViewsConfig);
    }
}
