using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Engine.Network;

/// <summary>
/// Checks that a sender really has the address that it claims, without storing anything about it. The sender has to
/// return a number that only this server can calculate and that was sent to that address. Each number can open one
/// connection.
/// </summary>
internal sealed class Cookies
{
    private const double SlotLength = 10;

    private readonly byte[] _key = RandomNumberGenerator.GetBytes(32);

    // Cookies expire, so only the latest ones have to be remembered.
    private readonly ulong[] _spent = new ulong[1024];
    private int _nextSpent;

    public ulong Make(in NetAddress address, ulong nonce, double now) => Make(address, nonce, SlotAt(now));

    /// <summary>Uses a cookie. False if it wasn't recently made for this sender or has been used before.</summary>
    public bool Spend(ulong cookie, in NetAddress address, ulong nonce, double now)
    {
        var slot = SlotAt(now);
        var isValid = cookie == Make(address, nonce, slot) || cookie == Make(address, nonce, slot - 1);
        if (!isValid || _spent.AsSpan().Contains(cookie))
            return false;
        _spent[_nextSpent++ % _spent.Length] = cookie;
        return true;
    }

    private static long SlotAt(double now) => (long)(now / SlotLength);

    private ulong Make(in NetAddress address, ulong nonce, long slot)
    {
        Span<byte> data = stackalloc byte[16 + 4 + 2 + 8 + 8];
        BinaryPrimitives.WriteUInt128LittleEndian(data, address.Ip);
        BinaryPrimitives.WriteUInt32LittleEndian(data[16..], address.Scope);
        BinaryPrimitives.WriteUInt16LittleEndian(data[20..], address.Port);
        BinaryPrimitives.WriteUInt64LittleEndian(data[22..], nonce);
        BinaryPrimitives.WriteInt64LittleEndian(data[30..], slot);
        Span<byte> hash = stackalloc byte[HMACSHA256.HashSizeInBytes];
        HMACSHA256.HashData(_key, data, hash);
        return BinaryPrimitives.ReadUInt64LittleEndian(hash);
    }
}
