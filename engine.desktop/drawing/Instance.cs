using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What the graphics card gets to know of one drawn mesh.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Instance
{
    /// <summary>How many attributes of four numbers it is made of.</summary>
    public const int Attributes = 6;

    public Vector4 PlaceX, PlaceY, PlaceZ;
    public Color Tint;

    /// <summary>A colour laid over the surface, as strong as its alpha says.</summary>
    public Color Flash;

    public float Glow;
    public Vector2 TextureOffset;
    public Surface Surface;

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
                MaterialKind.Unlit => Surface.Unlit,
                MaterialKind.Glow => Surface.Glowing,
                _ => Surface.Lit,
            };
        }

        Tint = Tint.WithAlpha(Tint.A * alpha);
    }
}

/// <summary>How light falls on a surface. The shader reads it as a plain number.</summary>
internal readonly struct Surface
{
    public static readonly Surface Lit = new(0);
    public static readonly Surface Unlit = new(1);

    /// <summary>Adds its colour to what lies behind it.</summary>
    public static readonly Surface Glowing = new(2);

    private readonly float _number;

    private Surface(float number) => _number = number;
}
