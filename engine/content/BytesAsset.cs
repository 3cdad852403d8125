namespace Engine;

/// <summary>A file that nobody has taught content to read: its bytes.</summary>
public sealed class BytesAsset(byte[] bytes) : Asset
{
    public ReadOnlyMemory<byte> Bytes { get; } = bytes;
}
