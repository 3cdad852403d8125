using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Pictures on the graphics card, each uploaded when it is first drawn.</summary>
internal sealed unsafe class Textures : IDisposable
{
    private readonly ConditionalWeakTable<Texture, Loaded> _loaded = [];
    private readonly List<uint> _ids = [];

    /// <summary>Its number on the card; 0 for none.</summary>
    public uint Of(Texture? texture)
    {
        if (texture is null)
            return 0;
        if (!_loaded.TryGetValue(texture, out var loaded))
            _loaded.Add(texture, loaded = Load(texture));
        return loaded.Id;
    }

    public void Dispose()
    {
        foreach (var id in _ids)
            Rlgl.UnloadTexture(id);
    }

    private Loaded Load(Texture texture)
    {
        var image = Raylib.LoadImageFromMemory(".png", texture.File.ToArray());
        if (image.Format is not PixelFormat.UncompressedR8G8B8)
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        if (image.Data is null)
            return new Loaded(0);
        var channels = image.Format is PixelFormat.UncompressedR8G8B8 ? 3 : 4;
        var pixels = TexturePixels.Make(new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * channels), channels, image.Width, image.Height, out var levels);
        var picture = new Texture2D { Width = image.Width, Height = image.Height, Format = PixelFormat.UncompressedR8G8B8A8, Mipmaps = levels };
        Raylib.UnloadImage(image);
        fixed (uint* data = pixels)
            picture.Id = Rlgl.LoadTexture(data, picture.Width, picture.Height, picture.Format, levels);
        Raylib.SetTextureFilter(picture, TextureFilter.Trilinear);
        Raylib.SetTextureWrap(picture, TextureWrap.Repeat);
        _ids.Add(picture.Id);
        return new Loaded(picture.Id);
    }

    private sealed record Loaded(uint Id);
}
