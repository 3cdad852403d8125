namespace Engine;

/// <summary>A sound, as the bytes of its file. Its length is known even without a sound card.</summary>
public sealed class SoundClip(byte[] file, float length) : Asset
{
    public ReadOnlyMemory<byte> File { get; } = file;

    /// <summary>In seconds.</summary>
    public float Length { get; } = length;
}
