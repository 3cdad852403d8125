namespace Vortane.Core;

/// <summary>A server that a developer has started in a window has nothing to show; this label says that it runs.</summary>
public sealed class DedicatedServerLabel : SceneComponent
{
    protected override void Frame()
    {
        var (network, device) = (World.Network, World.Device);
        if (network is { ServerActive: true, ClientActive: false })
            World.Labels.Add(new ScreenLabel(
                new Rect(0, 0, device.Width, device.Height), $"A dedicated server runs here. Players: {network.Server.Peers.Count}. The key ` opens the console.", Color.White));
    }
}
