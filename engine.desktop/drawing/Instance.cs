using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The data of one drawn mesh for the graphics card.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Instance
{
    /// <summary>The number of its attributes, which have four numbers each.</summary>
    public const int Attributes = 6;

    private const float Lit = 0, Unlit = 1;

    /// <summary>Adds its colour to what lies behind it.</summary>
    private const float Glowing = 2;

    public Vector4 PlaceX, PlaceY, PlaceZ;
    public Color Tint;

    /// <summary>A colour over the surface. Its alpha is the strength.</summary>
    public Color Flash;

    public float Glow;
    public Vector2 TextureOffset;

    /// <summary>How light falls on it: <see cref="Lit"/>, <see cref="Unlit"/> or <see cref="Glowing"/>.</summary>
    public float Surface;

    public Instance(in Matrix4x4 place, Material? material, float alpha)
    {
        PlaceX = new(place.M11, place.M21, place.M31, place.M41);
        PlaceY = new(place.M12, place.M22, place.M32, place.M42);
        PlaceZ = new(place.M13, place.M23, place.M33, place.M43);
        Tint = Color.White;
        if (material is not null)
        {
            Tint = material.Color;
            Flash = material.Flash;
            Glow = material.Glow;
            TextureOffset = material.GetOffset();
            alpha *= material.Strength;
            Surface = material.Kind switch
            {
                MaterialKind.Unlit => Unlit,
                MaterialKind.Glow => Glowing,
                _ => Lit,
            };
        }

        Tint = Tint.WithAlpha(Tint.A * alpha);
    }
}
