/*
 * Binds the facade, its collection of targets and the pools as single instances, and takes the
 * viewport from the battle's HUD.
 */
namespace Vortane.Core.Features.Pointing;

/// <summary>Binds the pointers at the edge of the screen.</summary>
public sealed class UIPointerInstaller : CustomSceneInstaller
{
    /// <summary>One for each kind.</summary>
    [Authored] private TemplatePoolConfig<UIPointerBase, ReferencePoolConfig>[] _pools = [];

    public override void InstallBindings()
    {
        Container.Bind<UIPointerFacade>().ToSelf().Single();
        Container.Bind<UIPointerTargetTransformCollection>().ToSelf().Single();
        // The extra brackets pass the array as one argument, as the repository's constructor
        // expects, and not as its separate elements.
        Container.Bind<UIPointerPoolRepository>().ToInterfaces().WithArgs([_pools]).Single();
        Container.Bind<UIPointerViewport>().FromBinded((IUIBattleMediator battle) => battle.Hud.PointerViewport).Single();
    }
}
