/*
 * Binds one shared PlaytimeService, whose constructor already starts the periodic saving.
 */
namespace Vortane.Infrastructure;

public sealed class PlaytimeInstaller : SceneInstaller
{
    public override void Install(Container container) => container.Bind<PlaytimeService>().ToSelf().Single();
}
