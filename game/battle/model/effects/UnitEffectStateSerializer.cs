/*
 * Registers one codec for nullable effects, whose two halves must handle the same fields in the
 * same order, since no field names are sent.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Sends a status effect: a flag whether there is one, then its fields.</summary>
public static class UnitEffectStateSerializer
{
    public static void AddCodec(World world) => world.Network.Codecs.Add<UnitEffectState?>(Write, Read);

    /// <summary>
    /// NextDamage is left out, so it is 0 in an effect that has been read.
    /// </summary>
    private static void Write(NetWriter writer, UnitEffectState? state)
    {
        writer.WriteBool(state is not null);
        if (state is null)
            return;
        writer.Write(state.Config);
        writer.Write(state.Target);
        writer.WriteFloat(state.EndTime);
        writer.WriteVector3(state.Position);
        writer.WriteFloat(state.RotationY);
    }

    /// <summary>
    /// An initializer assigns in the written order, so moving a line here changes which bytes each
    /// field gets.
    /// </summary>
    private static UnitEffectState? Read(NetReader reader) => !reader.ReadBool() ? null : new()
    {
        Config = reader.Read<UnitEffectConfig?>(),
        Target = reader.Read<NetObject?>(),
        EndTime = reader.ReadFloat(),
        Position = reader.ReadVector3(),
        RotationY = reader.ReadFloat(),
    };
}
