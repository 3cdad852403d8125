namespace Engine;

public enum DrawKind : byte
{
    /// <summary>A rectangle with round corners, a fill from top to bottom, a stroke along the inside of its edge.</summary>
    Box,

    /// <summary>A piece of a texture.</summary>
    Picture,

    /// <summary>Letters of one face and size.</summary>
    Glyphs,

    /// <summary>Meshes, sprites and particles, to be drawn here with light and a depth of their own.</summary>
    Things,
}

/// <summary>
/// One thing to draw on a canvas. All lengths are pixels of the screen, y up; on a canvas in the scene they are
/// units of the canvas. What a kind does not name is not set.
/// </summary>
public struct DrawItem
{
    public DrawKind Kind;

    /// <summary>Nothing outside of it is to be seen. The intersection of all masks above.</summary>
    public Rect Clip;

    /// <summary>The lower left corner. From here <see cref="Right"/> runs along the lower edge, <see cref="Up"/> along the left one.</summary>
    public Vector2 Origin;

    /// <summary>Box, picture: the whole lower edge. Glyphs: the direction of writing, length 1.</summary>
    public Vector2 Right;

    /// <summary>Box, picture: the whole left edge. Glyphs: away from the baseline, length 1.</summary>
    public Vector2 Up;

    /// <summary>With the alpha of all groups in it. Things: white with that alpha.</summary>
    public Color Color;

    /// <summary>Box: the colour at the lower edge; <see cref="Color"/> is the one at the upper edge.</summary>
    public Color ColorBelow;

    /// <summary>Box: the colour of the stroke.</summary>
    public Color StrokeColor;

    /// <summary>Box: the stroke's width, inside the edge. Glyphs: how far they are drawn fatter all around.</summary>
    public float Stroke;

    /// <summary>Box, picture: radii of the corners lower left, upper left, upper right, lower right.</summary>
    public Vector4 Radii;

    /// <summary>Box, glyphs: the edge fades out from so far inside to as far outside; 0 is a sharp edge.</summary>
    public float Softness;

    /// <summary>Box, picture: the part that is shown, clockwise from the top; 1 is all of it.</summary>
    public float Turn;

    /// <summary>Picture: which piece, 0 to 1 over the texture, counted from its lower left corner.</summary>
    public Rect Source;

    public Texture? Texture;

    public Face? Face;

    /// <summary>Glyphs: their size, from ascent to descent.</summary>
    public float Size;

    /// <summary>Glyphs, things: the first one and their number, in the list's <see cref="CanvasDrawList.Glyphs"/> or <see cref="CanvasDrawList.Things"/>.</summary>
    public int First, Count;
}

/// <summary>A letter, where it is to be drawn.</summary>
/// <param name="Character">A code point of the face.</param>
/// <param name="Position">Where the letter's origin stands on the baseline.</param>
public readonly record struct DrawGlyph(int Character, Vector2 Position, Color Color);
