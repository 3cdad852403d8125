using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// Reads assets from files other than JSON, by their extension. One file can give several assets; a reference takes the
/// first one of its type. Settings for the authored fields are in a second file: "coin.png.json" for "coin.png".
/// </summary>
internal static class AssetFiles
{
    private const int LargestPicture = 16384;

    public static Asset[] Read(string ending, byte[] file) => ending switch
    {
        ".png" => ReadPicture(file),
        ".wav" => [new SoundClip(file, LengthOfWave(file))],
        ".ogg" => [new SoundClip(file, LengthOfVorbis(file))],
        ".qoa" => [new SoundClip(file, LengthOfQoa(file))],
        _ => [new BytesAsset(file)],
    };

    private static Asset[] ReadPicture(byte[] file)
    {
        if (file.Length < 24 || !file.AsSpan(1).StartsWith("PNG"u8))
            throw new InvalidDataException("is no PNG picture.");
        var width = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(16));
        var height = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(20));
        if (width is < 1 or > LargestPicture || height is < 1 or > LargestPicture)
            throw new InvalidDataException($"is a picture of {width} × {height}; at most {LargestPicture} each way can be drawn.");
        var texture = new Texture(file, width, height);
        return [texture, new Sprite(texture)];
    }

    private static float LengthOfWave(ReadOnlySpan<byte> file)
    {
        // RIFF, its size, WAVE; then chunks of a name, a size and that many bytes, padded to an even number.
        var bytesPerSecond = 0u;
        for (var at = 12; file.StartsWith("RIFF"u8) && at + 8 <= file.Length;)
        {
            var size = BinaryPrimitives.ReadUInt32LittleEndian(file[(at + 4)..]);
            if (file[at..].StartsWith("fmt "u8) && at + 20 <= file.Length)
                bytesPerSecond = BinaryPrimitives.ReadUInt32LittleEndian(file[(at + 16)..]);
            if (file[at..].StartsWith("data"u8) && bytesPerSecond > 0)
                return (float)Math.Min(size, file.Length - at - 8) / bytesPerSecond;
            if (size > file.Length)
                break;
            at += 8 + (int)(size + 1 & ~1u);
        }

        throw new InvalidDataException("is no WAVE recording.");
    }

    private static float LengthOfVorbis(ReadOnlySpan<byte> file)
    {
        // The first page names the samples per second, the last one how many there are.
        var start = file.IndexOf("\u0001vorbis"u8);
        var last = file.LastIndexOf("OggS"u8);
        var rate = start >= 0 && start + 16 <= file.Length ? BinaryPrimitives.ReadUInt32LittleEndian(file[(start + 12)..]) : 0;
        if (rate == 0 || last < 0 || last + 14 > file.Length)
            throw new InvalidDataException("is no Vorbis recording.");
        return Math.Max(BinaryPrimitives.ReadInt64LittleEndian(file[(last + 6)..]), 0) / (float)rate;
    }

    private static float LengthOfQoa(ReadOnlySpan<byte> file)
    {
        // The number of samples, then the first frame with its channels and the samples per second.
        var rate = file.StartsWith("qoaf"u8) && file.Length >= 16 ? BinaryPrimitives.ReadUInt32BigEndian(file[8..]) & 0xFFFFFF : 0;
        return rate > 0 ? (float)BinaryPrimitives.ReadUInt32BigEndian(file[4..]) / rate : throw new InvalidDataException("is no QOA recording.");
    }
}
