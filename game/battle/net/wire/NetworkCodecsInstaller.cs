namespace Vortane.Core.Network.Shared;

/// <summary>
/// Tells the network how the game's own types travel, before anything is sent. Structures need no word here: they go
/// field by field, in the order of their declaration.
/// </summary>
public sealed class NetworkCodecsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        NetworkConfigSync.AddCodecs(World);
        UnitPropertyModificationSerializer.AddCodec(World);
        UnitEffectStateSerializer.AddCodec(World);
    }
}
