namespace Vortane.Core.Network.Shared;

/// <summary>
/// Registers how the game's own types are sent, before anything is sent. Structures need no codec: they are sent field
/// by field, in the order of their declaration.
/// </summary>
public sealed class NetworkCodecsInstaller : SceneInstaller
{
    public override void Install(Container container)
    {
        NetworkConfigSync.AddCodecs(World);
        UnitPropertyModificationSerializer.AddCodec(World);
        UnitEffectStateSerializer.AddCodec(World);
        DamageDataSerializer.AddCodec(World);
    }
}
