/*
 * Binds the poster network as the ad network, giving it the scene's world, posters and panel.
 */
namespace Vortane.Infrastructure.Services.Ads.Posters;

public sealed class PostersInstaller : SceneInstaller
{
    [Authored] private PosterPanel _panel = null!;
    [Authored] private Poster[] _posters = [];

    public override void Install(Container container) =>
        container.Bind<IAdNetwork>().ToInstance(new PosterNetwork(World, _posters, _panel));
}
