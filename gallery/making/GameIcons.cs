/*
 * Draws the game's own icons by combining simple shapes, and returns them by a name made of group
 * and icon. All fills the dictionary; the private methods supply parts for single entries, and
 * Icons supplies the common ones, such as flame, person and shield. And adds, Without cuts and
 * Within keeps the overlap, each acting on the result so far, so their order decides what stays
 * visible. Coordinates have their origin in the middle, y points up and drawings stay roughly
 * within -1 and 1. Angles are in degrees, clockwise from the top.
 */
using static Gallery.Making.Shapes;

namespace Gallery.Making;

/// <summary>Icons that belong to this game: its abilities, effects, equipment and classes.</summary>
internal static class GameIcons
{
    /// <summary>
    /// Every call builds all shapes anew. A name given twice would not fail: the later entry
    /// silently replaces the earlier one. The order in an entry matters: "no-paperwork" cuts a
    /// stroke 0.3 wide through the sheet and then puts one of 0.12 into it, which leaves a gap of
    /// 0.09 on both sides. In "effects/pierce" the rings are cut before they join the shaft, so the
    /// shaft stays whole. The classes look up "target" and "heal" in Icons.All, so renaming either
    /// there throws a KeyNotFoundException here.
    /// </summary>
    public static Dictionary<string, Shape> All() => new()
    {
        ["abilities/loose-cable"] = Arc(-0.3f, -0.42f, 0.42f, 0.15f, 90, 290).And(Line(0.15f, 0.12f, -0.42f, 0.12f, -0.1f), Box(0.12f, 0.16f, 0.56f, 0.46f, 0.12f), Line(0.13f, -0.02f, 0.4f, -0.02f, 0.72f), Line(0.13f, 0.26f, 0.4f, 0.26f, 0.72f), Icons.Bolt().Moved(0.66f, -0.42f, 0.42f)),
        ["abilities/hot-rivets"] = Icons.Flame(1, 0).Without(Box(0, -0.16f, 0.42f, 0.2f, 0.1f), Box(0, -0.44f, 0.17f, 0.5f, 0.03f)),
        ["abilities/express-delivery"] = Box(0.2f, 0.1f, 0.96f, 0.84f, 0.08f).Without(Line(0.11f, 0.2f, 0.7f, 0.2f, -0.5f), Line(0.11f, -0.4f, 0.26f, 0.8f, 0.26f)).And(Line(0.13f, -0.8f, 0.34f, -0.5f, 0.34f), Line(0.13f, -0.72f, 0.06f, -0.5f, 0.06f), Line(0.13f, -0.8f, -0.22f, -0.5f, -0.22f), Arrow().Moved(0.2f, -0.62f, 0.3f)),
        ["abilities/roller-door"] = Box(0, 0, 1.5f, 1.5f, 0.16f).Without(Box(0, -0.1f, 1.16f, 1.2f, 0.03f)).And(Line(0.14f, -0.54f, 0.3f, 0.54f, 0.3f), Line(0.14f, -0.54f, 0.06f, 0.54f, 0.06f), Line(0.14f, -0.54f, -0.18f, 0.54f, -0.18f)),
        ["abilities/over-here"] = Icons.Person(0, -0.14f, 0.62f).And(Pointer(0), Pointer(90), Pointer(-90)),
        ["abilities/foghorn"] = Polygon(0.05f, -0.72f, 0.12f, -0.3f, 0.14f, 0.16f, 0.6f, 0.16f, -0.6f, -0.3f, -0.14f, -0.72f, -0.12f).And(Line(0.14f, -0.5f, -0.16f, -0.4f, -0.56f), Arc(-0.02f, 0, 0.52f, 0.13f, 50, 130), Arc(-0.02f, 0, 0.78f, 0.13f, 50, 130)),
        ["abilities/tea-break"] = Cup().And(Line(0.11f, -0.3f, 0.34f, -0.2f, 0.5f, -0.32f, 0.66f, -0.22f, 0.82f), Line(0.11f, 0.06f, 0.34f, 0.16f, 0.5f, 0.04f, 0.66f, 0.14f, 0.82f)),
        ["abilities/buddy-line"] = Icons.Person(-0.46f, 0.1f, 0.56f).And(Icons.Person(0.46f, 0.1f, 0.56f), Arc(0, 0.02f, 0.62f, 0.13f, 120, 240), Circle(0, -0.62f, 0.15f)),
        ["abilities/all-hands"] = Polygon(0.1f, -0.5f, -0.36f, -0.36f, -0.06f, -0.3f, 0.32f, 0, 0.5f, 0.3f, 0.32f, 0.36f, -0.06f, 0.5f, -0.36f).And(Circle(0, -0.6f, 0.14f), Line(0.13f, -0.3f, 0.76f, 0.3f, 0.76f), Line(0.13f, 0, 0.76f, 0, 0.5f)).Without(Icons.Heart().Moved(0, -0.02f, 0.34f)),
        ["abilities/wet-floor"] = Polygon(0.08f, -0.3f, 0.7f, 0.3f, 0.7f, 0.54f, -0.62f, -0.54f, -0.62f).Without(Line(0.15f, 0, 0.4f, 0, -0.04f), Circle(0, -0.32f, 0.1f)),
        ["abilities/no-paperwork"] = Box(-0.02f, 0, 1, 1.36f, 0.08f).Without(Line(0.1f, -0.3f, 0.36f, 0.26f, 0.36f), Line(0.1f, -0.3f, 0.08f, 0.26f, 0.08f), Line(0.1f, -0.3f, -0.2f, 0.06f, -0.2f), Line(0.3f, -0.8f, -0.66f, 0.8f, 0.74f)).And(Line(0.12f, -0.74f, -0.62f, 0.74f, 0.68f)),
        ["abilities/furnace-door"] = Box(0, 0, 1.44f, 1.5f, 0.2f).Without(Box(0, -0.08f, 1.04f, 1.18f, 0.42f)).And(Icons.Flame(0.62f, -0.14f)),

        // Effects that a unit is under; the others have their icons above or in the common set.
        ["effects/puddle"] = Circle(-0.2f, -0.16f, 0.42f).And(Circle(0.3f, -0.24f, 0.36f), Circle(0.02f, -0.34f, 0.34f), Circle(0.5f, 0.42f, 0.14f), Circle(-0.46f, 0.5f, 0.18f)),
        ["effects/smoke"] = Circle(-0.36f, -0.12f, 0.34f).And(Circle(0.1f, 0.1f, 0.44f), Circle(0.46f, -0.18f, 0.3f), Box(0.04f, -0.32f, 1.2f, 0.34f, 0.16f)),
        ["effects/whistle"] = Circle(-0.26f, -0.16f, 0.46f).And(Box(0.24f, 0.12f, 1.1f, 0.36f, 0.06f)).Without(Circle(-0.26f, -0.16f, 0.2f), Box(0.12f, 0.34f, 0.2f, 0.3f, 0.02f)).And(Line(0.1f, 0.1f, 0.5f, 0.16f, 0.76f), Line(0.1f, -0.2f, 0.5f, -0.26f, 0.76f)),
        ["effects/hand"] = Box(0, -0.3f, 0.84f, 0.76f, 0.24f).And(Line(0.19f, -0.32f, -0.1f, -0.36f, 0.46f), Line(0.19f, -0.1f, 0, -0.11f, 0.68f), Line(0.19f, 0.13f, 0, 0.15f, 0.62f), Line(0.19f, 0.34f, -0.1f, 0.4f, 0.38f), Line(0.2f, -0.38f, -0.34f, -0.68f, -0.02f)),
        ["effects/plate"] = Icons.Shield().Without(Circle(-0.36f, 0.34f, 0.08f), Circle(0.36f, 0.34f, 0.08f), Circle(-0.3f, -0.2f, 0.08f), Circle(0.3f, -0.2f, 0.08f), Box(0, 0.06f, 0.3f, 0.3f, 0.05f)),
        ["effects/pierce"] = Line(0.16f, -0.82f, 0, 0.6f, 0).And(Polygon(0.05f, 0.46f, 0.26f, 0.84f, 0, 0.46f, -0.26f), Ring(-0.34f, 0, 0.4f, 0.14f).Without(Line(0.34f, -0.9f, 0, 0.9f, 0)), Ring(0.14f, 0, 0.4f, 0.14f).Without(Line(0.34f, -0.9f, 0, 0.9f, 0))),
        ["effects/seal"] = Circle(0, 0.3f, 0.22f).And(Polygon(0.03f, -0.12f, 0.2f, 0.12f, 0.2f, 0.2f, -0.2f, -0.2f, -0.2f), Box(0, -0.3f, 1.1f, 0.26f, 0.06f), Line(0.13f, -0.56f, -0.66f, 0.56f, -0.66f)),
        ["effects/leaf"] = Circle(-0.4f, 0, 0.86f).Within(Circle(0.4f, 0, 0.86f)).Turned(35).Without(Line(0.08f, -0.44f, -0.62f, 0.3f, 0.42f)),
        ["effects/pot"] = Box(-0.06f, -0.16f, 0.9f, 0.94f, 0.2f).And(Box(-0.06f, 0.42f, 0.62f, 0.14f, 0.04f), Circle(-0.06f, 0.58f, 0.1f), Line(0.15f, 0.32f, 0, 0.74f, 0.34f), Arc(-0.5f, -0.14f, 0.28f, 0.13f, 180, 360)),

        ["slots/weapon"] = Box(-0.04f, 0.2f, 1.2f, 0.32f, 0.06f).And(Box(0.66f, 0.22f, 0.34f, 0.16f, 0.02f), Box(-0.44f, -0.18f, 0.28f, 0.62f, 0.06f).Turned(10), Box(0.12f, -0.1f, 0.24f, 0.46f, 0.04f).Turned(-10)).Moved(-0.09f, 0, 1),
        ["slots/head"] = Circle(0, -0.1f, 0.62f).Within(Box(0, 0.24f, 2, 0.68f, 0.01f)).And(Box(0, -0.2f, 1.56f, 0.2f, 0.1f), Line(0.2f, 0, 0.3f, 0, 0.6f)).Moved(0, -0.2f, 1),
        ["slots/body"] = Polygon(0.06f, -0.56f, 0.56f, -0.22f, 0.62f, 0, 0.34f, 0.22f, 0.62f, 0.56f, 0.56f, 0.5f, -0.64f, -0.5f, -0.64f).Without(Line(0.09f, 0, 0.24f, 0, -0.74f), Line(0.08f, -0.6f, -0.16f, 0.6f, -0.16f)),
        ["slots/arms"] = Box(0.08f, 0.16f, 0.76f, 0.92f, 0.32f).And(Box(-0.4f, 0.02f, 0.34f, 0.6f, 0.16f).Turned(-24), Box(0.06f, -0.56f, 0.86f, 0.26f, 0.06f)),
        ["slots/legs"] = Box(0, 0.52f, 0.98f, 0.36f, 0.06f).And(Polygon(0.04f, -0.46f, 0.4f, 0.02f, 0.4f, -0.1f, -0.7f, -0.5f, -0.7f), Polygon(0.04f, 0.46f, 0.4f, -0.02f, 0.4f, 0.1f, -0.7f, 0.5f, -0.7f)),
        ["slots/feet"] = Box(-0.2f, 0.2f, 0.56f, 1, 0.08f).And(Box(0.1f, -0.34f, 1.16f, 0.42f, 0.18f), Box(0.1f, -0.64f, 1.24f, 0.14f, 0.04f), Box(-0.2f, 0.66f, 0.68f, 0.16f, 0.05f)).Moved(-0.09f, 0, 1),

        ["classes/striker"] = Icons.All()["target"],
        ["classes/tank"] = Icons.Shield(),
        ["classes/support"] = Icons.All()["heal"],
    };

    /// <summary>
    /// The cup, its handle on the right and the saucer as a line below. The rim lies at y = 0.14,
    /// which leaves the upper half free for the steam that "tea-break" draws from 0.34 upwards;
    /// raising the rim would make them touch. The handle's arc runs from 0 to 180 degrees, the
    /// right half of a circle, and its centre lies just outside the wall so that both ends meet the
    /// cup.
    /// </summary>
    private static Shape Cup() => Polygon(0.08f, -0.56f, 0.14f, 0.36f, 0.14f, 0.24f, -0.4f, -0.44f, -0.4f).And(Arc(0.4f, -0.1f, 0.2f, 0.12f, 0, 180), Line(0.13f, -0.62f, -0.64f, 0.42f, -0.64f));

    /// <summary>
    /// Points up, with the shaft ending at 0.5, short of the tip at 0.6, so that it does not stick
    /// out of the head. The strokes are heavy because the arrow is shown small: "express-delivery"
    /// scales it by 0.3, which makes them 0.09 wide. Its place there, (0.2, -0.62), is centred
    /// under the parcel, whose middle is also at x = 0.2. The arrow of Icons has thinner strokes
    /// and is private to that class.
    /// </summary>
    private static Shape Arrow() => Line(0.3f, 0, -0.6f, 0, 0.5f).And(Line(0.3f, -0.5f, 0.1f, 0, 0.6f, 0.5f, 0.1f));

    /// <summary>A triangle that points from the edge inwards.</summary>
    private static Shape Pointer(float from) => Polygon(0.04f, -0.2f, 0.86f, 0.2f, 0.86f, 0, 0.58f).Turned(from);
}
