using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Pictures on the graphics card, each uploaded when it is first drawn.</summary>
internal sealed class Textures : IDisposable
{
    private readonly ConditionalWeakTable<Texture, Loaded> _loaded = [];
    private readonly List<uint> _ids = [];

    /// <summary>One white pixel, for whatever has no picture.</summary>
    public static uint White => Rlgl.GetTextureIdDefault();

    public uint Of(Texture? texture) => texture is null ? White : _loaded.GetValue(texture, Load).Id;

    public void Dispose()
    {
        foreach (var id in _ids)
            Rlgl.UnloadTexture(id);
    }

    private Loaded Load(Texture texture)
    {
        var image = Raylib.LoadImageFromMemory(".png", texture.File.ToArray());
        var picture = Raylib.LoadTextureFromImage(image);
        Raylib.UnloadImage(image);
        Raylib.GenTextureMipmaps(ref picture);
        Raylib.SetTextureFilter(picture, TextureFilter.Trilinear);
        _ids.Add(picture.Id);
        return new Loaded(picture.Id);
    }

    private sealed record Loaded(uint Id);
}
