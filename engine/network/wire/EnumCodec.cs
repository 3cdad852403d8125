/*
 * Reinterprets an enumeration's bits as TNumber and leaves their encoding to the codec that
 * FindParts must look up first.
 */
using System.Runtime.CompilerServices;

namespace Engine.Network;

/// <summary>Writes an enumeration as its number.</summary>
internal sealed class EnumCodec<T, TNumber> : Codec<T> where T : struct, Enum where TNumber : unmanaged
{
    private Codec<TNumber> _number = null!;

    public override void FindParts(Codecs codecs) => _number = codecs.Of<TNumber>();

    /// <summary>
    /// BitCast throws if the two types differ in size.
    /// </summary>
    public override void Write(NetWriter writer, T value) => _number.Write(writer, Unsafe.BitCast<T, TNumber>(value));

    public override T Read(NetReader reader) => Unsafe.BitCast<TNumber, T>(_number.Read(reader));
}
