namespace Engine;

/// <summary>A picture, as the bytes of its file. The window decodes and uploads it when it is first drawn.</summary>
public sealed class Texture : Asset
{
    public Texture(byte[] file, int width, int height)
    {
        File = file;
        Width = width;
        Height = height;
    }

    public ReadOnlyMemory<byte> File { get; }

    public int Width { get; }

    public int Height { get; }
}
