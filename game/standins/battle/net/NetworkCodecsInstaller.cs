using Vortane.Core;

namespace Vortane.Core;

/// <summary>Tells the network how the game's own types travel, before anything is sent.</summary>
public sealed class NetworkCodecsInstaller : SceneInstaller
{
    public override void Install(Container container) => NetworkConfigSync.AddCodecs(World);
}
