/*
 * Paints the name from back to front: a shadow, an outline, then each letter with its gradient and
 * shine. Shapes are functions that give a signed distance for a position, negative inside. Place
 * turns a letter from its own coordinates into those of the picture, and Draw uses it for the
 * joined outline as well as for the single fills, so that they fit.
 */
using Engine;
using static Gallery.Making.Shapes;

namespace Gallery.Making;

/// <summary>The game's name for its first screens: seven letters cut from plates, leaning forward.</summary>
internal static class Wordmark
{
    /// <summary>For letters whose height is from -1 to 1.</summary>
    private const float Width = 1.1f, Gap = 0.2f, Lean = 0.2f;

    private const float Scale = 0.76f;

    private static readonly Shape[] Letters =
    [
        Polygon(0, 0, 1, 0.4f, 1, 0.55f, -0.2f, 0.7f, 1, 1.1f, 1, 0.76f, -1, 0.34f, -1),
        Plate(0).Without(Plate(0.36f)),
        Polygon(0, 0, 1, 0.84f, 1, 1.1f, 0.74f, 1.1f, 0.14f, 0.88f, -0.08f, 1.12f, -1, 0.72f, -1, 0.5f, -0.14f, 0.36f, -0.14f, 0.36f, -1, 0, -1)
            .Without(Polygon(0, 0.36f, 0.64f, 0.66f, 0.64f, 0.74f, 0.56f, 0.74f, 0.3f, 0.66f, 0.22f, 0.36f, 0.22f)),
        Polygon(0, 0, 1, 1.1f, 1, 1.1f, 0.64f, 0.73f, 0.64f, 0.73f, -1, 0.37f, -1, 0.37f, 0.64f, 0, 0.64f),
        Polygon(0, 0.36f, 1, 0.74f, 1, 1.1f, -1, 0.72f, -1, 0.66f, -0.6f, 0.44f, -0.6f, 0.38f, -1, 0, -1).Without(Polygon(0, 0.55f, 0.4f, 0.62f, -0.26f, 0.48f, -0.26f)),
        Polygon(0, 0, -1, 0, 1, 0.4f, 1, 0.74f, 0, 0.74f, 1, 1.1f, 1, 1.1f, -1, 0.7f, -1, 0.36f, 0, 0.36f, -1),
        Polygon(0, 0, -1, 0, 1, 1, 1, 1, 0.64f, 0.36f, 0.64f, 0.36f, 0.18f, 0.88f, 0.18f, 0.88f, -0.18f, 0.36f, -0.18f, 0.36f, -0.64f, 1, -0.64f, 1, -1),
    ];

    public static Picture Draw()
    {
        var picture = new Picture(1152, 288);
        // Outlines are made from all letters together, before any fill; grown by 0.1 on each side,
        // they close the gaps of 0.2 * 0.76 = 0.152.
        var all = Place(0).And([.. Enumerable.Range(1, Letters.Length - 1).Select(Place)]);
        picture.Add(all.Grown(0.1f).Moved(0, -0.09f), new Color(0.03f, 0.06f, 0.14f));
        picture.Add(all.Grown(0.1f), new Color(0.07f, 0.14f, 0.30f));
        for (var i = 0; i < Letters.Length; i++)
        {
            // The second letter is yellow, as the eye of the storm.
            var (top, bottom) = i == 1 ? (new Color(1, 0.82f, 0.33f), new Color(0.95f, 0.5f, 0.07f)) : (Color.White, new Color(0.66f, 0.80f, 1));
            // Dividing by Scale brings the height back to -1 to 1, which becomes 0 at the foot and
            // 1 at the top.
            picture.Add(Place(i), at => Color.Lerp(bottom, top, Math.Clamp(at.Y / Scale * 0.5f + 0.5f, 0, 1)));
            // The upper half of a plate is brighter.
            picture.Add(Place(i).Within(at => -at.Y - 0.02f), _ => Color.White.WithAlpha(0.25f));
        }

        return picture;
    }

    /// <summary>
    /// A plate with eight corners, its edges moved inwards by the inset: 0.36 leaves 0.36 to 0.74
    /// across, the hole of the second letter.
    /// </summary>
    private static Shape Plate(float inset) => Polygon(
        0, inset, 0.68f - inset * 0.4f, 0.32f + inset * 0.4f, 1 - inset, 0.78f - inset * 0.4f, 1 - inset, 1.1f - inset, 0.68f - inset * 0.4f,
        1.1f - inset, -0.68f + inset * 0.4f, 0.78f - inset * 0.4f, -1 + inset, 0.32f + inset * 0.4f, -1 + inset, inset, -0.68f + inset * 0.4f);

    private static Shape Place(int index)
    {
        // Centres the row: seven letters take 7 * 1.3 - 0.2 = 8.9, so the first starts at -4.45
        // and the last ends at 4.45.
        var left = index * (Width + Gap) - (Letters.Length * (Width + Gap) - Gap) / 2;
        return at =>
        {
            // The position is divided by the scale and the distance multiplied by it, so that
            // Grown still works in units of the picture. The lean moves the top to the right by
            // 0.2 and the foot to the left.
            at /= Scale;
            return Letters[index](new Vector2(at.X - at.Y * Lean - left, at.Y)) * Scale;
        };
    }
}
