/*
 * Hands the roster that is set in the scene to CoreInstaller, which does the binding.
 */
namespace Vortane.Core;

public sealed class CoreSceneInstaller : SceneInstaller
{
    [Authored] private BattleComponentRoster _battleComponentRoster = null!;

    public override void Install(Container container) => container.Install(new CoreInstaller(_battleComponentRoster));
}
