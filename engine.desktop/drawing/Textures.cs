using System.Diagnostics;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Pictures on the graphics card, each uploaded when it is first drawn, or before if there is time.</summary>
internal sealed unsafe class Textures(PicturesAhead ahead) : IDisposable
{
    /// <summary>The time for uploads in each frame.</summary>
    private static readonly TimeSpan MostAhead = TimeSpan.FromMilliseconds(2);

    private readonly ConditionalWeakTable<Texture, Loaded> _loaded = [];
    private readonly List<uint> _ids = [];

    /// <summary>The number of a picture on the card; 0 if there is none.</summary>
    public uint Of(Texture? texture)
    {
        if (texture is null)
            return 0;
        if (!_loaded.TryGetValue(texture, out var loaded))
            _loaded.Add(texture, loaded = Load(texture));
        return loaded.Id;
    }

    /// <summary>Uploads some of the pictures that have been decoded, so that there is less to do when they are first drawn.</summary>
    public void UploadAhead()
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < MostAhead && ahead.TryNext(out var texture))
            Of(texture);
    }

    /// <returns>Its number on the card.</returns>
    public static uint Upload(ReadOnlySpan<uint> pixels, int width, int height, int levels)
    {
        var picture = new Texture2D { Width = width, Height = height, Format = PixelFormat.UncompressedR8G8B8A8, Mipmaps = levels };
        fixed (uint* data = pixels)
            picture.Id = Rlgl.LoadTexture(data, width, height, picture.Format, levels);
        Raylib.SetTextureFilter(picture, TextureFilter.Trilinear);
        Raylib.SetTextureWrap(picture, TextureWrap.Repeat);
        return picture.Id;
    }

    public void Dispose()
    {
        foreach (var id in _ids)
            Rlgl.UnloadTexture(id);
    }

    private Loaded Load(Texture texture)
    {
        var (pixels, levels) = ahead.Take(texture);
        if (levels == 0)
            return new Loaded(0);
        var id = Upload(pixels, texture.Width, texture.Height, levels);
        _ids.Add(id);
        return new Loaded(id);
    }

    private sealed record Loaded(uint Id);
}
