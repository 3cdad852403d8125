using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Pictures on the graphics card, each uploaded when it is first drawn: colours premultiplied with their alpha, so
/// that no dark seam shows around them, and the lowest row first.
/// </summary>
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
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        Raylib.ImageFlipVertical(ref image);
        Raylib.ImageAlphaPremultiply(ref image);
        var picture = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        Raylib.GenTextureMipmaps(ref picture);
        Raylib.SetTextureFilter(picture, TextureFilter.Trilinear);
        Raylib.SetTextureWrap(picture, TextureWrap.Repeat);
        _ids.Add(picture.Id);
        return new Loaded(picture.Id);
    }

    private sealed record Loaded(uint Id);
}
