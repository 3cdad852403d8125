namespace Engine;

/// <summary>A file of a kind that content has no reader for: its bytes.</summary>
public sealed class BytesAsset(byte[] bytes) : Asset
{
    public ReadOnlyMemory<byte> Bytes { get; } = bytes;
}
