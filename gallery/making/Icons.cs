/*
 * Draws the common icons of the interface from circles, boxes, lines, arcs and polygons, and
 * returns them by name. All fills the dictionary from expressions that add with And, cut with
 * Without and intersect with Within, in the order in which they are written. Shapes that several
 * entries need, or that take a position, size or turn, have methods of their own; the internal
 * ones also serve other classes. The origin is the middle of the icon, y points up, and angles run
 * clockwise from the top.
 */
using static Gallery.Making.Shapes;

namespace Gallery.Making;

/// <summary>
/// Icons of the interface, in white: they get their colour where they are shown. Strokes are as wide
/// as those of bold letters.
/// </summary>
internal static class Icons
{
    /// <summary>
    /// The width for plain signs made of a few strokes, such as arrows, check and plus. Icons with
    /// more detail pass narrower widths of their own, so a change here does not reach them.
    /// </summary>
    private const float Stroke = 0.24f;

    /// <summary>
    /// Each call creates a new dictionary with new shapes, and a repeated name would overwrite the
    /// earlier entry without an error. Where one part lies over another, a wider copy is cut out
    /// first: "team" removes the front person grown by 0.09 from the two behind and then adds that
    /// person, and "no-signal" cuts 0.5 for a bar of 0.2, leaving 0.15 on each side. "eye" is the
    /// overlap of two circles of radius 0.94 with centres 0.5 above and below the middle, a lens
    /// from -0.44 to 0.44.
    /// </summary>
    public static Dictionary<string, Shape> All() => new()
    {
        // Navigation and commands.
        ["arrow-left"] = Arrow(-90),
        ["arrow-right"] = Arrow(90),
        ["arrow-up"] = Arrow(0),
        ["arrow-down"] = Arrow(180),
        ["chevron-right"] = Line(Stroke, -0.25f, 0.6f, 0.35f, 0, -0.25f, -0.6f),
        ["close"] = Line(Stroke, -0.55f, -0.55f, 0.55f, 0.55f).And(Line(Stroke, -0.55f, 0.55f, 0.55f, -0.55f)),
        ["check"] = Line(Stroke, -0.65f, 0, -0.2f, -0.48f, 0.68f, 0.5f),
        ["plus"] = Line(Stroke, -0.65f, 0, 0.65f, 0).And(Line(Stroke, 0, -0.65f, 0, 0.65f)),
        ["play"] = Polygon(0.12f, -0.42f, 0.6f, 0.62f, 0, -0.42f, -0.6f),
        ["refresh"] = Arc(0, 0, 0.6f, 0.2f, 45, 320).And(Polygon(0.04f, 0.2f, 0.82f, 0.62f, 0.46f, 0.12f, 0.2f)),
        ["sort"] = Line(0.2f, -0.62f, 0.5f, 0.62f, 0.5f).And(Line(0.2f, -0.62f, 0, 0.22f, 0), Line(0.2f, -0.62f, -0.5f, -0.18f, -0.5f)),
        ["search"] = Ring(-0.14f, 0.14f, 0.48f, 0.2f).And(Line(Stroke, 0.28f, -0.28f, 0.68f, -0.68f)),
        ["settings"] = Gear(),
        ["edit"] = Polygon(0.05f, -0.66f, -0.66f, -0.56f, -0.24f, 0.3f, 0.62f, 0.62f, 0.3f, -0.24f, -0.56f).Without(Line(0.07f, 0.08f, 0.5f, 0.5f, 0.08f)),
        ["exit"] = Box(-0.22f, 0, 0.86f, 1.36f, 0.14f).Without(Box(-0.22f, 0, 0.5f, 1, 0.04f), Box(0.3f, 0, 0.62f, 0.7f, 0)).And(Arrow(90).Moved(0.34f, 0, 0.66f)),

        ["mouse"] = Box(0, 0, 0.86f, 1.36f, 0.42f).Without(Line(0.09f, -0.6f, 0.1f, 0.6f, 0.1f), Line(0.09f, 0, 0.8f, 0, 0.1f)).And(Line(0.13f, -0.66f, 0.24f, -0.86f, 0, -0.66f, -0.24f), Line(0.13f, 0.66f, 0.24f, 0.86f, 0, 0.66f, -0.24f)),

        // Possessions.
        ["key"] = Ring(-0.38f, 0.38f, 0.3f, 0.2f).And(Line(0.18f, -0.16f, 0.16f, 0.62f, -0.62f), Line(0.16f, 0.34f, -0.34f, 0.56f, -0.12f), Line(0.16f, 0.56f, -0.56f, 0.74f, -0.38f)),
        ["gift"] = Box(0, -0.36f, 1.24f, 0.8f).And(Box(0, 0.2f, 1.5f, 0.3f)).Without(Line(0.11f, 0, 0.4f, 0, -0.8f)).And(Arc(-0.26f, 0.55f, 0.2f, 0.13f, -150, 110), Arc(0.26f, 0.55f, 0.2f, 0.13f, -110, 150)),
        ["bag"] = Polygon(0.08f, -0.56f, 0.28f, 0.56f, 0.28f, 0.66f, -0.66f, -0.66f, -0.66f).And(Arc(0, 0.3f, 0.34f, 0.14f, -90, 90)),
        ["backpack"] = Box(0, -0.1f, 1.16f, 1.3f, 0.3f).Without(Box(0, -0.32f, 0.76f, 0.5f, 0.08f)).And(Box(0, -0.36f, 0.56f, 0.3f, 0.05f), Arc(0, 0.5f, 0.22f, 0.14f, -90, 90)),
        ["card"] = Box(0.12f, 0, 0.86f, 1.3f, 0.12f).Turned(10).Without(Star(0.12f, 0, 4, 0.36f, 0.13f, 0.03f).Turned(10)).And(Box(-0.3f, 0, 0.8f, 1.2f, 0.12f).Turned(-14).Without(Box(0.12f, 0, 1.02f, 1.46f, 0.16f).Turned(10))),
        ["dice"] = Box(0, 0, 1.36f, 1.36f, 0.24f).Without(Circle(-0.34f, 0.34f, 0.15f), Circle(0.34f, 0.34f, 0.15f), Circle(0, 0, 0.15f), Circle(-0.34f, -0.34f, 0.15f), Circle(0.34f, -0.34f, 0.15f)),

        // Battle.
        ["heart"] = Heart(),
        ["heal"] = Box(0, 0, 0.5f, 1.4f, 0.08f).And(Box(0, 0, 1.4f, 0.5f, 0.08f)),
        ["shield"] = Shield(),
        ["sword"] = Sword().Turned(45),
        ["bullet"] = Bullet(0),
        ["ammo"] = Bullet(-0.5f).And(Bullet(0), Bullet(0.5f)),
        ["grenade"] = Circle(-0.06f, -0.22f, 0.54f).And(Box(-0.06f, 0.4f, 0.36f, 0.28f), Arc(0.16f, 0.36f, 0.36f, 0.13f, -30, 120)).Without(Line(0.07f, -0.5f, -0.1f, 0.38f, -0.1f), Line(0.07f, -0.5f, -0.38f, 0.38f, -0.38f)),
        ["target"] = Ring(0, 0, 0.54f, 0.15f).And(Circle(0, 0, 0.13f), Cross(0.15f, 0.42f, 0.86f)),
        ["fire"] = Flame(1, 0).Without(Flame(0.5f, -0.3f)),
        ["bolt"] = Circle(0, 0, 0.84f).Without(Bolt().Moved(0, 0, 0.72f)),
        ["stun"] = Star(0, 0.05f, 5, 0.46f, 0.2f, 0.03f).And(Star(-0.62f, -0.42f, 5, 0.26f, 0.11f, 0.02f), Star(0.62f, -0.42f, 5, 0.26f, 0.11f, 0.02f), Arc(0, 0.9f, 1.5f, 0.11f, 160, 200)),
        ["speed"] = Line(0.2f, -0.6f, 0.56f, -0.06f, 0, -0.6f, -0.56f).And(Line(0.2f, 0.04f, 0.56f, 0.58f, 0, 0.04f, -0.56f)),
        ["upgrade"] = Line(0.2f, -0.56f, -0.02f, 0, 0.54f, 0.56f, -0.02f).And(Line(0.2f, -0.56f, -0.56f, 0, 0, 0.56f, -0.56f)),
        ["revive"] = Heart().Moved(0, 0, 0.9f).Without(Line(0.13f, -0.9f, 0, -0.28f, 0, -0.12f, 0.26f, 0.12f, -0.26f, 0.28f, 0, 0.9f, 0)),
        ["eye"] = Circle(0, -0.5f, 0.94f).Within(Circle(0, 0.5f, 0.94f)).Without(Circle(0, 0, 0.31f)).And(Circle(0, 0, 0.18f)),

        // People and places.
        ["player"] = Circle(0, 0.36f, 0.34f).And(Box(0, -0.62f, 1.2f, 0.92f, 0.42f).Within(Box(0, -0.4f, 2, 0.7f, 0.04f))),
        ["team"] = Person(-0.48f, 0.1f, 0.62f).And(Person(0.48f, 0.1f, 0.62f)).Without(Person(0, -0.1f, 0.84f).Grown(0.09f)).And(Person(0, -0.1f, 0.84f)),
        ["robot"] = Box(0, -0.06f, 1.2f, 0.96f, 0.22f).Without(Circle(-0.28f, 0, 0.15f), Circle(0.28f, 0, 0.15f), Line(0.09f, -0.22f, -0.32f, 0.22f, -0.32f)).And(Line(0.12f, 0, 0.4f, 0, 0.66f), Circle(0, 0.72f, 0.14f), Line(0.16f, -0.78f, 0.1f, -0.78f, -0.2f), Line(0.16f, 0.78f, 0.1f, 0.78f, -0.2f)),
        ["crown"] = Polygon(0.06f, -0.68f, 0.36f, -0.34f, 0, 0, 0.56f, 0.34f, 0, 0.68f, 0.36f, 0.54f, -0.42f, -0.54f, -0.42f).And(Line(0.15f, -0.52f, -0.64f, 0.52f, -0.64f)),
        ["star"] = Star(0, -0.04f, 5, 0.76f, 0.36f, 0.08f),
        ["medal"] = Circle(0, -0.24f, 0.5f).Without(Star(0, -0.24f, 5, 0.3f, 0.14f, 0.02f)).And(Polygon(0.02f, -0.5f, 0.8f, -0.16f, 0.8f, 0.06f, 0.34f, -0.24f, 0.3f), Polygon(0.02f, 0.5f, 0.8f, 0.16f, 0.8f, 0.02f, 0.5f, 0.24f, 0.3f)),
        ["flag"] = Line(0.16f, -0.5f, 0.76f, -0.5f, -0.76f).And(Polygon(0.05f, -0.34f, 0.66f, 0.62f, 0.5f, 0.4f, 0.2f, 0.62f, -0.08f, -0.34f, -0.02f)),
        ["map"] = Polygon(0.05f, -0.72f, 0.44f, -0.24f, 0.62f, 0.24f, 0.44f, 0.72f, 0.62f, 0.72f, -0.44f, 0.24f, -0.62f, -0.24f, -0.44f, -0.72f, -0.62f).Without(Line(0.07f, -0.24f, 0.6f, -0.24f, -0.44f), Line(0.07f, 0.24f, 0.44f, 0.24f, -0.6f)),
        ["globe"] = Ring(0, 0, 0.7f, 0.14f).And(Line(0.12f, -0.7f, 0, 0.7f, 0), Line(0.12f, 0, 0.7f, 0, -0.7f), Circle(0.62f, 0, 0.94f).Without(Circle(0.62f, 0, 0.82f)).Within(Circle(0, 0, 0.7f)), Circle(-0.62f, 0, 0.94f).Without(Circle(-0.62f, 0, 0.82f)).Within(Circle(0, 0, 0.7f))),

        // Messages and states.
        ["lock"] = Box(0, -0.24f, 1.1f, 0.86f, 0.12f).Without(Circle(0, -0.16f, 0.12f), Line(0.1f, 0, -0.2f, 0, -0.42f)).And(Arc(0, 0.2f, 0.34f, 0.17f, -90, 90)),
        ["clock"] = Ring(0, 0, 0.68f, 0.17f).And(Line(0.15f, 0, 0.38f, 0, 0, 0.26f, -0.16f)),
        ["info"] = Circle(0, 0, 0.8f).Without(Circle(0, 0.4f, 0.13f), Line(0.2f, 0, 0.06f, 0, -0.42f)),
        ["question"] = Circle(0, 0, 0.8f).Without(Arc(0, 0.2f, 0.22f, 0.16f, -90, 150), Line(0.16f, 0.11f, 0.01f, 0, -0.14f), Circle(0, -0.44f, 0.11f)),
        ["warning"] = Polygon(0.14f, -0.68f, -0.54f, 0, 0.64f, 0.68f, -0.54f).Without(Line(0.17f, 0, 0.24f, 0, -0.14f), Circle(0, -0.4f, 0.1f)),
        ["chat"] = Box(0, 0.14f, 1.5f, 1.04f, 0.26f).And(Polygon(0.03f, -0.4f, -0.2f, 0.04f, -0.3f, -0.46f, -0.74f)).Without(Circle(-0.36f, 0.14f, 0.11f), Circle(0, 0.14f, 0.11f), Circle(0.36f, 0.14f, 0.11f)),
        ["sound"] = Speaker().And(Arc(0.02f, 0, 0.4f, 0.13f, 45, 135), Arc(0.02f, 0, 0.68f, 0.13f, 45, 135)),
        ["mute"] = Speaker().And(Line(0.14f, 0.32f, 0.22f, 0.74f, -0.22f), Line(0.14f, 0.32f, -0.22f, 0.74f, 0.22f)),
        ["music"] = Line(0.15f, -0.3f, -0.46f, -0.3f, 0.5f, 0.52f, 0.66f, 0.52f, -0.3f).And(Circle(-0.46f, -0.48f, 0.22f), Circle(0.36f, -0.32f, 0.22f), Line(0.26f, -0.25f, 0.48f, 0.47f, 0.6f)),
        ["voice"] = Box(0, 0.26f, 0.52f, 0.96f, 0.26f).And(Arc(0, 0.2f, 0.5f, 0.13f, 90, 270), Line(0.13f, 0, -0.34f, 0, -0.66f), Line(0.13f, -0.26f, -0.7f, 0.26f, -0.7f)),
        ["smile"] = Circle(0, 0, 0.8f).Without(Circle(-0.28f, 0.2f, 0.12f), Circle(0.28f, 0.2f, 0.12f), Arc(0, 0, 0.42f, 0.13f, 110, 250)),
        ["thumb"] = Box(-0.56f, -0.2f, 0.28f, 0.84f).And(Polygon(0.09f, -0.24f, 0.12f, 0.02f, 0.66f, 0.22f, 0.56f, 0.12f, 0.14f, 0.6f, 0.14f, 0.46f, -0.54f, -0.24f, -0.54f)),
        ["video"] = Box(0, 0, 1.56f, 1.16f, 0.18f).Without(Polygon(0.05f, -0.18f, 0.27f, 0.3f, 0, -0.18f, -0.27f)),
        ["signal"] = Signal(),
        ["no-signal"] = Signal().Without(Line(0.5f, -0.7f, 0.7f, 0.7f, -0.7f)).And(Line(0.2f, -0.7f, 0.7f, 0.7f, -0.7f)),
    };

    /// <summary>
    /// Drawn pointing up, then turned clockwise: 90 points right and -90 left. The shaft stops at
    /// 0.5, below the tip at 0.6, so it stays inside the head.
    /// </summary>
    private static Shape Arrow(float turn) => Line(Stroke, 0, -0.62f, 0, 0.5f).And(Line(Stroke, -0.5f, 0.1f, 0, 0.6f, 0.5f, 0.1f)).Turned(turn);

    private static Shape Gear()
    {
        // The teeth start at 0.4, well inside the disc of 0.56, so no gap can show between them,
        // and reach out to 0.74. Eight turns of 45 degrees close the circle; another count needs
        // another angle. And hands back the combined shape, so each step has to assign it.
        var gear = Circle(0, 0, 0.56f);
        for (var i = 0; i < 8; i++)
            gear = gear.And(Polygon(0.05f, -0.14f, 0.4f, -0.09f, 0.74f, 0.09f, 0.74f, 0.14f, 0.4f).Turned(i * 45));
        // The hole's radius of 0.25 is smaller than the 0.4 at which the teeth begin, so they
        // leave a full ring around it.
        return gear.Without(Circle(0, 0, 0.25f));
    }

    /// <summary>
    /// Symmetric about x = 0, so a point can only be moved together with its counterpart. The
    /// widest place is at y = 0.22, and the tip below at -0.74.
    /// </summary>
    internal static Shape Gem() => Polygon(0.05f, -0.46f, 0.62f, 0.46f, 0.62f, 0.8f, 0.22f, 0, -0.74f, -0.8f, 0.22f);

    /// <summary>
    /// Two wedges in one outline: the upper one comes down to y = -0.1 on the left, the lower one
    /// starts at 0.16 on the right. This overlap in height makes the zigzag; the points must keep
    /// their order around the edge.
    /// </summary>
    internal static Shape Bolt() => Polygon(0.06f, 0.14f, 0.82f, -0.5f, -0.1f, -0.06f, -0.1f, -0.16f, -0.82f, 0.5f, 0.16f, 0.06f, 0.16f);

    /// <summary>
    /// Only the right lobe is given, and Mirrored supplies the left one. At x = 0.33 and radius
    /// 0.36 the lobes just overlap in the middle. The polygon's outer corners lie inside the
    /// circles, so the sides run on without a notch.
    /// </summary>
    internal static Shape Heart() => Circle(0.33f, 0.22f, 0.36f).Mirrored().And(Polygon(0.03f, -0.62f, 0.05f, 0, 0.3f, 0.62f, 0.05f, 0, -0.62f));

    /// <summary>
    /// The points go clockwise from the top middle to the tip at -0.76 and back up with the signs
    /// of x reversed.
    /// </summary>
    internal static Shape Shield() => Polygon(0.06f, 0, 0.74f, 0.6f, 0.5f, 0.56f, -0.1f, 0.34f, -0.5f, 0, -0.76f, -0.34f, -0.5f, -0.56f, -0.1f, -0.6f, 0.5f);

    /// <summary>
    /// Stands upright with the blade's tip at the top; the entry "sword" turns it so that it points
    /// to the upper right.
    /// </summary>
    private static Shape Sword() => Polygon(0.03f, 0, 0.92f, 0.12f, 0.74f, 0.12f, -0.28f, -0.12f, -0.28f, -0.12f, 0.74f).And(Line(0.14f, -0.32f, -0.34f, 0.32f, -0.34f), Line(0.14f, 0, -0.4f, 0, -0.72f), Circle(0, -0.78f, 0.12f));

    /// <summary>
    /// Every x is relative to the parameter, so "ammo" can set three side by side: at a distance of
    /// 0.5 and a width of 0.34, gaps of 0.16 remain. The groove is longer than the case is wide, to
    /// cut through both edges, and is taken out before the bullets are joined, so it cannot mark a
    /// neighbour.
    /// </summary>
    private static Shape Bullet(float x) => Box(x, -0.26f, 0.34f, 0.74f, 0.04f).Without(Line(0.06f, x - 0.3f, -0.46f, x + 0.3f, -0.46f)).And(Box(x, 0.3f, 0.3f, 0.3f, 0.02f), Circle(x, 0.4f, 0.15f), Polygon(0.03f, x - 0.12f, 0.42f, x, 0.72f, x + 0.12f, 0.42f));

    /// <summary>
    /// Both from and to are distances from the centre, which stays open. In "target" the strokes
    /// run from 0.42 to 0.86, across the ring at 0.54 and clear of the dot in the middle.
    /// </summary>
    private static Shape Cross(float width, float from, float to) =>
        Line(width, from, 0, to, 0).And(Line(width, -from, 0, -to, 0), Line(width, 0, from, 0, to), Line(width, 0, -from, 0, -to));

    /// <summary>
    /// The value of down is added to y, so a negative one lowers the flame. "fire" cuts out a flame
    /// of size 0.5 at -0.3, which reaches from -0.67 to 0.1 and leaves a rim below, where the outer
    /// one ends at -0.74.
    /// </summary>
    internal static Shape Flame(float size, float down) =>
        Polygon(0.08f, 0.06f, 0.8f, 0.16f, 0.36f, 0.42f, 0.1f, 0.5f, -0.3f, 0.28f, -0.64f, 0, -0.74f, -0.28f, -0.64f, -0.5f, -0.3f, -0.4f, 0.12f, -0.24f, 0, -0.14f, 0.4f).Moved(0, down, size);

    /// <summary>
    /// The second box cuts the rounded body off at y = -0.59, which gives round shoulders and a
    /// flat base. The figure is drawn around the origin first, so that size scales head, body and
    /// the gap between them alike.
    /// </summary>
    internal static Shape Person(float x, float y, float size) => Circle(0, 0.42f, 0.3f).And(Box(0, -0.5f, 1, 0.9f, 0.4f).Within(Box(0, -0.26f, 2, 0.66f, 0.04f))).Moved(x, y, size);

    /// <summary>
    /// Keeps to x = -0.1 and less, so that the right side is free for the waves of "sound" and the
    /// cross of "mute".
    /// </summary>
    private static Shape Speaker() => Polygon(0.05f, -0.74f, 0.2f, -0.48f, 0.2f, -0.1f, 0.54f, -0.1f, -0.54f, -0.48f, -0.2f, -0.74f, -0.2f);

    /// <summary>
    /// All four bars stand on y = -0.6: each centre is -0.6 plus half the height, as in -0.6 + 1.32
    /// / 2 = 0.06. Change a height and its centre together.
    /// </summary>
    private static Shape Signal() =>
        Box(-0.54f, -0.4f, 0.28f, 0.4f, 0.05f).And(Box(-0.18f, -0.26f, 0.28f, 0.68f, 0.05f), Box(0.18f, -0.1f, 0.28f, 1, 0.05f), Box(0.54f, 0.06f, 0.28f, 1.32f, 0.05f));
}
