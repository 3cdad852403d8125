namespace Engine;

public enum DrawKind : byte
{
    /// <summary>
    /// A rectangle with round corners, a gradient from top to bottom, and a stroke along the inside of its edge.
    /// </summary>
    Box,

    /// <summary>A part of a texture.</summary>
    Picture,

    /// <summary>Letters with the same typeface and size.</summary>
    Glyphs,

    /// <summary>
    /// Meshes, sprites and particles. They are drawn at this point, with light and a depth buffer of their own.
    /// </summary>
    Things,
}

/// <summary>
/// An item to draw on a canvas. All lengths are in pixels of the screen, with y pointing up; on a canvas in the scene,
/// in units of the canvas. Comments that begin with kinds of items are about fields that only these use.
/// </summary>
public struct DrawItem
{
    public DrawKind Kind;

    /// <summary>Clips the item. This is the intersection of all masks above it.</summary>
    public Rect Clip;

    /// <summary>The lower left corner. From here <see cref="Right"/> runs along the lower edge, <see cref="Up"/> along the left one.</summary>
    public Vector2 Origin;

    /// <summary>Box, picture: the whole lower edge. Glyphs: the direction of writing, length 1.</summary>
    public Vector2 Right;

    /// <summary>Box, picture: the whole left edge. Glyphs: away from the baseline, length 1.</summary>
    public Vector2 Up;

    /// <summary>Includes the alpha of all groups. Things: white with this alpha.</summary>
    public Color Color;

    /// <summary>Box: the colour at the lower edge; <see cref="Color"/> is the one at the upper edge.</summary>
    public Color ColorBelow;

    /// <summary>Box: the colour of the stroke.</summary>
    public Color StrokeColor;

    /// <summary>Box: the width of the stroke, inside the edge. Glyphs: how much the letters are thickened on all sides.</summary>
    public float Stroke;

    /// <summary>Box, picture: radii of the corners lower left, upper left, upper right, lower right.</summary>
    public Vector4 Radii;

    /// <summary>Box, glyphs: the edge fades out over this distance on both sides of it; 0 for a sharp edge.</summary>
    public float Softness;

    /// <summary>Box, picture: the part that is shown, clockwise from the top; 1 is all of it.</summary>
    public float Turn;

    /// <summary>Picture: the part of the texture, with 0 to 1 for its width and height, from the lower left corner.</summary>
    public Rect Source;

    public Texture? Texture;

    public Face? Face;

    /// <summary>Glyphs: their size, from ascent to descent.</summary>
    public float Size;

    /// <summary>Glyphs, things: the first one and their number, in the list's <see cref="CanvasDrawList.Glyphs"/> or <see cref="CanvasDrawList.Things"/>.</summary>
    public int First, Count;
}

/// <summary>A letter to draw.</summary>
/// <param name="Character">A code point.</param>
/// <param name="Position">The letter's origin, which is on the baseline.</param>
public readonly record struct DrawGlyph(int Character, Vector2 Position, Color Color);
