/*
 * Draws coloured pictures, ground markings and particle shapes from code. All returns a table of
 * names and drawing functions; nothing is drawn until a caller, such as Maker.Run, invokes one and
 * writes the result. The functions lay shapes over each other from back to front with Picture.Add,
 * and the small helpers share looks, such as a card, a badge or a token. Where chance is involved,
 * the random numbers have a fixed seed, so each run gives the same picture.
 */
using System.Runtime.InteropServices;
using Engine;
using static Gallery.Making.Shapes;

namespace Gallery.Making;

/// <summary>Pictures with colours of their own, drawings on the ground, and the shapes of particles.</summary>
internal static class Pictures
{
    /// <summary>
    /// Starts with the tokens and adds the rest; a name used twice would replace the earlier entry.
    /// Names are paths below the folder of pictures. A distance of -1 everywhere, as in shade,
    /// covers the whole picture, so that only the colour function decides what is seen.
    /// </summary>
    public static Dictionary<string, Func<Picture>> All() => new(Tokens())
    {
        ["logo"] = Wordmark.Draw,

        // Fades out from left to right: it makes text readable in front of a scene.
        ["shade"] = () => new Picture(128, 8).Add(_ => -1, at => Color.White.WithAlpha(MathF.Pow(Math.Clamp(0.5f - at.X / 32, 0, 1), 1.6f))),

        ["shade-corner"] = () => new Picture(64).Add(_ => -1, at => Color.White.WithAlpha(MathF.Pow(Math.Clamp(1 - (at + Vector2.One).Length() / 2, 0, 1), 1.3f))),

        // Half of it is visible, at an edge of the screen.
        ["hurt"] = () => new Picture(128).Add(_ => -1, at => Hex("#FF3A2E").WithAlpha(MathF.Pow(Math.Clamp(1 - at.Length(), 0, 1), 1.6f))),

        // The tip of a speech bubble.
        ["pointer"] = () => new Picture(96, 64).Add(Polygon(0.06f, -1.3f, 0.94f, 1.3f, 0.94f, 0, -0.8f), Color.White),

        // A gleam for buttons.
        ["gleam"] = () => new Picture(96, 128).Add(_ => -1, at => Color.White.WithAlpha(MathF.Pow(Math.Clamp(1 - MathF.Abs(at.X - at.Y * 0.3f) / 0.4f, 0, 1), 1.5f))),

        // Turns behind rewards and victories.
        ["rays"] = () => new Picture(512).Add(_ => -1, at => Color.White.WithAlpha(Rays(at))),

        ["currency/coins"] = () => Coin(new Picture(256)),
        ["currency/gems"] = () => Gem(new Picture(256)),
        ["currency/coins-few"] = () => Heap(Coin, 2, 1),
        ["currency/coins-some"] = () => Heap(Coin, 4, 3, 2, 1),
        ["currency/coins-many"] = () => Crate(Coin),
        ["currency/gems-few"] = () => Heap(Gem, 2, 1),
        ["currency/gems-some"] = () => Heap(Gem, 4, 3, 2, 1),
        ["currency/gems-many"] = () => Crate(Gem),
        ["currency/energy"] = Energy,
        ["currency/tickets"] = Tickets,
        ["currency/parts"] = Parts,

        // The backgrounds for each rarity: a card, and the small badge of an item's kind.
        ["cards/common"] = () => Card("#93A2BA", "#4C5A75"),
        ["cards/uncommon"] = () => Card("#5BD482", "#1C6F44"),
        ["cards/rare"] = () => Card("#58B0FF", "#1B4F9C"),
        ["cards/epic"] = () => Card("#A14BEB", "#3F1478"),
        ["cards/legendary"] = () => Card("#FFC352", "#B4560C"),
        // Drawn over a card whose reward can be taken, or has been.
        ["cards/ready"] = () => new Picture(240, 288).Add(CardShape.Without(CardShape.Grown(-0.09f)), Hex("#FFB627")),
        ["cards/had"] = () => new Picture(240, 288)
            .Add(CardShape, Hex("#0A1120").WithAlpha(0.62f))
            .Add(Circle(0, 0, 0.46f), Hex("#22A862"))
            .Add(Line(0.13f, -0.2f, 0, -0.05f, -0.16f, 0.22f, 0.16f), Color.White),
        ["badges/common"] = () => Badge("#7C8AA3", "#4C5A75"),
        ["badges/uncommon"] = () => Badge("#36B464", "#1C6F44"),
        ["badges/rare"] = () => Badge("#3590EA", "#1B4F9C"),
        ["badges/epic"] = () => Badge("#8A3FD2", "#3F1478"),
        ["badges/legendary"] = () => Badge("#F79A1E", "#B4560C"),

        // White: they get their colour where they are used on the ground. Their edges are brighter than their areas.
        ["ground/circle"] = () => Zone(Circle(0, 0, 0.97f)),
        ["ground/danger"] = () => Danger(Circle(0, 0, 0.97f)),
        ["ground/square"] = () => Danger(Box(0, 0, 1.94f, 1.94f, 0.02f)),
        ["ground/sector120"] = () => Danger(Sector(120)),
        ["ground/ring"] = () => new Picture(512).Add(Ring(0, 0, 0.9f, 0.12f), Color.White),
        ["ground/selection"] = () => new Picture(256).Add(Ring(0, 0, 0.86f, 0.14f), Color.White).Add(Circle(0, 0, 0.8f), at => Color.White.WithAlpha(0.3f * at.Length())),
        ["ground/arrow"] = () => new Picture(256).Add(Line(0.26f, -0.5f, -0.3f, 0, 0.3f, 0.5f, -0.3f), Color.White),
        ["ground/scorch"] = Scorch,
        ["ground/puddle"] = Puddle,
        ["ground/water"] = Water,
        ["ground/seal"] = Seal,
        ["ground/spawner"] = Spawner,
        ["ground/contact"] = () => new Picture(128).Add(Box(0, 0, 1.5f, 1.5f, 0.1f), _ => Color.Black, 0.24f),

        // The sector in which a hero shoots, stretched to a square: the hero is at the bottom, the far edge at the top.
        ["ground/sight"] = () => new Picture(256).Add(_ => -1, at => Color.White.WithAlpha(Sight(at))),

        // The light of lamps on the ground, and the beam of the lighthouse.
        ["ground/light"] = () => new Picture(128).Add(_ => -1, at => Color.White.WithAlpha(MathF.Pow(Math.Clamp(1 - at.Length(), 0, 1), 1.4f))),
        ["ground/beam"] = () => new Picture(256).Add(_ => -1, at => Color.White.WithAlpha(Beam(at))),

        // The ring around the button for a dodge, by the number of dodges for a full stamina.
        ["dodges/1"] = () => Dodges(1),
        ["dodges/2"] = () => Dodges(2),
        ["dodges/3"] = () => Dodges(3),
        ["dodges/4"] = () => Dodges(4),
        ["dodges/5"] = () => Dodges(5),

        ["particles/smoke"] = Smoke,
        ["particles/flash"] = () => new Picture(128).Add(Star(0, 0, 7, 0.9f, 0.24f, 0.02f), _ => Color.White, 0.1f).Add(Circle(0, 0, 0.4f), _ => Color.White, 0.3f),
        ["particles/spark"] = () => new Picture(64).Add(Star(0, 0, 4, 0.94f, 0.16f, 0.01f), _ => Color.White, 0.06f),
        ["particles/plus"] = () => new Picture(64).Add(Box(0, 0, 0.5f, 1.5f, 0.1f).And(Box(0, 0, 1.5f, 0.5f, 0.1f)), Color.White),
        ["particles/leaf"] = () => new Picture(64).Add(Circle(-0.4f, 0, 0.8f).Within(Circle(0.4f, 0, 0.8f)), Color.White),
        ["particles/ring"] = () => new Picture(256).Add(Ring(0, 0, 0.78f, 0.1f), _ => Color.White, 0.08f),
        ["particles/bolt"] = () => new Picture(64).Add(Icons.Bolt(), Color.White),
        ["particles/bullet"] = () => new Picture(64).Add(Icons.All()["bullet"], Color.White),
        ["particles/paper"] = () => new Picture(64).Add(Polygon(0.02f, -0.6f, 0.8f, 0.6f, 0.74f, 0.56f, -0.5f, 0.3f, -0.76f, 0.1f, -0.56f, -0.2f, -0.8f, -0.56f, -0.6f)
            .Without(Line(0.09f, -0.32f, 0.42f, 0.34f, 0.4f), Line(0.09f, -0.32f, 0.1f, 0.32f, 0.08f), Line(0.09f, -0.32f, -0.22f, 0.1f, -0.24f)), Color.White),
        // The width of a line, whose dark edges stand out on any ground.
        ["particles/aim-line"] = () => new Picture(32).Add(Box(0, 0, 4, 1.8f, 0), _ => Color.Black, 0.1f).Add(Box(0, 0, 4, 1.1f, 0), Color.White),
    };

    /// <summary>The tokens that upgrades cost: a gear for each equipment slot, a shield for each class, a puzzle piece for each hero.</summary>
    private static Dictionary<string, Func<Picture>> Tokens()
    {
        var tokens = new Dictionary<string, Func<Picture>>();
        // Each function keeps its own slot, since the loop variable is new in every round. The
        // circle fills the hole of the gear, so the sign has an even ground.
        foreach (var slot in (string[])["weapon", "head", "body", "arms", "legs", "feet"])
            tokens[$"currency/{slot}-token"] = () => Token(Icons.All()["settings"].And(Circle(0, 0, 0.5f)).Grown(0.06f).Moved(0, 0, 1.1f), GameIcons.All()["slots/" + slot].Moved(0, 0.01f, 0.5f), "#4A3A7E", "#CDBBFF", "#7F63DA");
        // The three colours are the edge and the top and bottom of the gradient. The name must
        // exist below classes/ in GameIcons, but that shows only when the token is drawn.
        foreach (var (hero, edge, top, bottom) in ((string, string, string, string)[])[("striker", "#8A3A12", "#FFC07A", "#F0762A"), ("tank", "#0F3F7E", "#8CC8FF", "#2B7BDC"), ("support", "#0E6B4A", "#8CF2C8", "#23AE7C")])
            tokens[$"currency/{hero}-token"] = () => Token(Icons.Shield().Grown(0.08f), GameIcons.All()["classes/" + hero].Moved(0, 0.04f, 0.52f), edge, top, bottom);
        // Heroes share the puzzle piece and the sign of a person, so only the colours tell them
        // apart.
        foreach (var (hero, edge, top, bottom) in ((string, string, string, string)[])[("fenna", "#A06A08", "#FFE38A", "#F4B62E"), ("boje", "#8A3A12", "#FFB98A", "#E36A2C"), ("imke", "#0E6B4A", "#B9FBE2", "#3CC796"), ("gesa", "#4A2F86", "#D7BFFF", "#9B6BE8")])
            tokens[$"currency/{hero}-fragments"] = () => Token(Piece(), Icons.Person(0, 0.02f, 0.62f), edge, top, bottom);
        return tokens;
    }

    /// <summary>
    /// Splits a ring into count arcs with 12 degrees between them, half of that taken from each
    /// end. For 3 the arcs run from 6 to 114, 126 to 234 and 246 to 354 degrees. A single dodge has
    /// nothing to be parted from and gets a closed ring.
    /// </summary>
    private static Picture Dodges(int count)
    {
        var gap = count > 1 ? 12 : 0;
        var parts = Enumerable.Range(0, count).Select(i => Arc(0, 0, 0.92f, 0.13f, (i * 360f + gap * count / 2f) / count, ((i + 1) * 360f - gap * count / 2f) / count)).ToArray();
        // parts[0] is joined with the whole array, itself included, which changes nothing in the
        // shape.
        return new Picture(256).Add(count > 1 ? parts[0].And(parts) : Ring(0, 0, 0.92f, 0.13f), Color.White);
    }

    /// <summary>
    /// The shape is drawn first in the edge colour and 0.07 lower, so a dark rim shows below and
    /// the token looks thick. The sign gets the same treatment with 0.04. The smaller copy in
    /// between lightens the inner area.
    /// </summary>
    private static Picture Token(Shape shape, Shape sign, string edge, string top, string bottom) => new Picture(256)
        .Add(shape.Moved(0, -0.07f), Hex(edge)).Add(shape, Fade(top, bottom)).Add(shape.Grown(-0.12f), Hex("#FFFFFF24"))
        .Add(sign.Moved(0, -0.04f), Hex(edge)).Add(sign, Hex("#FFFFFF"));

    /// <summary>A puzzle piece.</summary>
    private static Shape Piece() => Box(0, -0.08f, 1.3f, 1.3f, 0.1f).And(Circle(0, 0.68f, 0.2f), Circle(0.7f, -0.08f, 0.2f)).Without(Circle(-0.6f, -0.08f, 0.2f), Circle(0, -0.7f, 0.2f));

    /// <summary>Nine rays that fade out towards the edge of the picture.</summary>
    private static float Rays(Vector2 at) =>
        MathF.Pow(Math.Clamp(1 - at.Length(), 0, 1), 1.2f) * Math.Clamp(0.5f + 6 * at.Length() * MathF.Sin(9 * MathF.Atan2(at.Y, at.X)), 0, 1);

    /// <summary>
    /// Stops with the text itself when it can't be read. The calls sit inside the drawing
    /// functions, so a mistyped colour shows up when its picture is drawn, not when All is called.
    /// </summary>
    private static Color Hex(string text) => Color.TryParse(text, out var color) ? color : throw new FormatException(text);

    /// <summary>A gradient from top to bottom.</summary>
    private static Func<Vector2, Color> Fade(string top, string bottom)
    {
        // Read once here and not in the returned function, which runs for every pixel.
        var (from, to) = (Hex(top), Hex(bottom));
        // Goes by the height in the picture, from -1 at the bottom to 1 at the top, not by the
        // height in the shape. A small coin at the top of a heap therefore shows just the upper
        // part of the gradient.
        return at => Color.Lerp(to, from, at.Y * 0.5f + 0.5f);
    }

    /// <summary>A fifth higher than wide.</summary>
    private static Shape CardShape => Box(0, 0, 1.96f, 2.36f, 0.2f);

    /// <summary>Lit from above, with a bright edge and a glow in the middle.</summary>
    private static Picture Card(string top, string bottom)
    {
        // Kept in a variable because the property builds the shape anew each time it is read.
        var card = CardShape;
        var (from, to) = (Hex(top), Hex(bottom));
        // The first layer stays visible as a bright edge, because the next is 0.035 smaller all
        // round. The card reaches beyond -1 and 1 in height, so the gradient divides by 2.4 and is
        // clamped; Fade is made for a square. The glow and the slanted gleam are kept within the
        // smaller shape, so they don't spill over the edge.
        return new Picture(240, 288)
            .Add(card, at => Color.Lerp(from, Color.White, 0.35f))
            .Add(card.Grown(-0.035f), at => Color.Lerp(to, from, Math.Clamp(at.Y / 2.4f + 0.5f, 0, 1)))
            .Add(card.Grown(-0.035f).Within(Circle(0, 0.1f, 0.4f)), at => Color.White.WithAlpha(0.26f * Math.Clamp(1 - (at - new Vector2(0, 0.1f)).Length(), 0, 1)), 0.5f)
            .Add(card.Grown(-0.035f).Within(Polygon(0, -1, 1.3f, 0.5f, 1.3f, -0.3f, -1.3f, -1, -1.3f)), Color.White.WithAlpha(0.05f));
    }

    /// <summary>
    /// The dark disc shows as a rim of 0.12 around the coloured one, nearly 6 of the 96 pixels.
    /// </summary>
    private static Picture Badge(string top, string bottom) => new Picture(96)
        .Add(Circle(0, 0, 0.96f), Hex("#0D1320"))
        .Add(Circle(0, 0, 0.84f), Fade(top, bottom));

    /// <summary>
    /// Draws into the picture it is given and returns it, so the same method serves for a single
    /// coin and for each piece of a heap. Every layer has to be moved by the same x, y and size, or
    /// the coin falls apart when it is small. The lowest disc lies 0.08 below the others and gives
    /// the coin its thickness.
    /// </summary>
    private static Picture Coin(Picture picture, float x = 0, float y = 0, float size = 1) => picture
        .Add(Circle(0, -0.06f, 0.88f).Moved(x, y, size), Hex("#9C5A08"))
        .Add(Circle(0, 0.02f, 0.88f).Moved(x, y, size), Fade("#FFE37A", "#F5A31B"))
        .Add(Circle(0, 0.02f, 0.68f).Moved(x, y, size), Fade("#E8930F", "#FFC53D"))
        .Add(Star(0, 0, 5, 0.5f, 0.24f, 0.04f).Moved(x, y, size), Fade("#FFF6C9", "#FFDE6B"))
        .Add(Arc(0, 0.02f, 0.78f, 0.07f, -70, -10).Moved(x, y, size), Hex("#FFFFFFCC"));

    private static Picture Gem(Picture picture, float x = 0, float y = 0, float size = 1)
    {
        // Slightly larger than the icon, so a margin of the gradient remains around the facets.
        var gem = Icons.Gem().Grown(0.04f);
        // The facets share their corners and have no rounding, so they meet without gaps. A corner
        // can't be moved alone: -0.3, 0.22 belongs to three facets, and the lower three all meet
        // at 0, -0.74.
        return picture
            .Add(gem.Moved(0, -0.07f).Moved(x, y, size), Hex("#0B4C8C"))
            .Add(gem.Moved(x, y, size), Fade("#7BE3FF", "#1E8BEA"))
            .Add(Polygon(0, -0.8f, 0.22f, -0.3f, 0.22f, 0, -0.74f).Moved(x, y, size), Hex("#3FB4F5"))
            .Add(Polygon(0, 0.3f, 0.22f, 0.8f, 0.22f, 0, -0.74f).Moved(x, y, size), Hex("#1670C8"))
            .Add(Polygon(0, -0.3f, 0.22f, 0.3f, 0.22f, 0, -0.74f).Moved(x, y, size), Hex("#5BCBFF"))
            .Add(Polygon(0, -0.46f, 0.62f, -0.3f, 0.22f, -0.8f, 0.22f).Moved(x, y, size), Hex("#9DEBFF"))
            .Add(Polygon(0, -0.46f, 0.62f, 0.46f, 0.62f, 0, 0.22f).Moved(x, y, size), Hex("#C9F6FF"))
            .Add(Polygon(0, 0.46f, 0.62f, 0.8f, 0.22f, 0.3f, 0.22f).Moved(x, y, size), Hex("#4DB9F7"));
    }

    /// <param name="rows">The number of pieces in each row, from the ground up.</param>
    private static Picture Heap(Func<Picture, float, float, float, Picture> piece, params int[] rows)
    {
        // The widest row fills the picture; the lower ones lie in front.
        var size = 1.3f / (rows[0] + 0.4f);
        // Moves the ground down by the number of rows, so the heap stays roughly in the middle.
        // For 4, 3, 2, 1 the size is 1.3 / 4.4, about 0.3, and the rows stand at -0.62, -0.28,
        // 0.06 and 0.4. At least one row is needed, as the first sets the size.
        return Pile(new Picture(384), piece, size, -size * 0.7f * (rows.Length - 1), rows);
    }

    /// <summary>
    /// Draws rows of pieces into the picture. What piece returns is ignored, so it has to draw into
    /// the picture it gets. Crate uses this with a higher ground and then draws its planks over the
    /// lowest pieces.
    /// </summary>
    private static Picture Pile(Picture picture, Func<Picture, float, float, float, Picture> piece, float size, float ground, params int[] rows)
    {
        // From the top row down, so that each lower row covers the feet of the one above it.
        for (var row = rows.Length - 1; row >= 0; row--)
        {
            // Centres the row: four pieces stand at -1.5, -0.5, 0.5 and 1.5 steps from the middle,
            // and a step is 1.5 times the size. Rows with one piece less therefore sit over the
            // gaps.
            for (var i = 0; i < rows[row]; i++)
                piece(picture, (i - (rows[row] - 1) / 2f) * size * 1.5f, ground + row * size * 1.15f, size);
        }

        return picture;
    }

    /// <summary>An overfull crate of planks.</summary>
    private static Picture Crate(Func<Picture, float, float, float, Picture> piece) => Pile(new Picture(384), piece, 0.275f, 0.03f, 4, 3, 2)
        .Add(Box(0, -0.46f, 1.86f, 0.94f, 0.06f), Hex("#5A3312"))
        .Add(Box(0, -0.24f, 1.74f, 0.38f, 0.03f), Fade("#E0A45C", "#B8752F"))
        .Add(Box(0, -0.68f, 1.74f, 0.38f, 0.03f), Fade("#E0A45C", "#A9682A"))
        .Add(Box(-0.68f, -0.46f, 0.24f, 0.94f, 0.04f), Hex("#8A5220"))
        .Add(Box(0.68f, -0.46f, 0.24f, 0.94f, 0.04f), Hex("#8A5220"));

    /// <summary>
    /// Built like the coin, from a lowered dark disc, a rim and a darker inside. The bolt is drawn
    /// twice, the dark one 0.05 lower, as its shadow.
    /// </summary>
    private static Picture Energy() => new Picture(256)
        .Add(Circle(0, -0.06f, 0.88f), Hex("#0E6B3A"))
        .Add(Circle(0, 0.02f, 0.88f), Fade("#7DF2A5", "#1FAE62"))
        .Add(Circle(0, 0.02f, 0.72f), Fade("#178F50", "#2CC674"))
        .Add(Icons.Bolt().Moved(0, -0.02f, 0.68f), Hex("#0B5B33"))
        .Add(Icons.Bolt().Moved(0, 0.03f, 0.68f), Fade("#FFFFFF", "#D4FFE2"))
        .Add(Arc(0, 0.02f, 0.8f, 0.06f, -70, -10), Hex("#FFFFFFCC"));

    private static Picture Tickets()
    {
        // The notches are cut before the turn, so they stay at the ends of the ticket.
        var ticket = Box(0, 0, 1.7f, 1, 0.14f).Without(Circle(-0.86f, 0, 0.2f), Circle(0.86f, 0, 0.2f)).Turned(-12);
        // The edge is moved after the turn, so it lies straight below the ticket and not along its
        // tilt. Frame and star are turned by the same 12 degrees; a new angle has to be set in all
        // three places.
        return new Picture(256)
            .Add(ticket.Moved(0, -0.08f), Hex("#7A1D63"))
            .Add(ticket, Fade("#FF9BE0", "#D9409F"))
            .Add(Box(0, 0, 1.16f, 0.7f, 0.08f).Turned(-12), Hex("#FFFFFF38"))
            .Add(Star(0, 0, 5, 0.32f, 0.15f, 0.03f).Turned(-12), Hex("#FFF3FB"));
    }

    /// <summary>A gear and a bolt, for a token of any equipment slot.</summary>
    private static Picture Parts()
    {
        // Taken from the icons by name, so renaming settings there breaks this picture and the
        // tokens of the slots.
        var gear = Icons.All()["settings"].Grown(0.03f);
        return new Picture(256)
            .Add(gear.Moved(0, -0.07f, 1.08f), Hex("#4A3A7E"))
            .Add(gear.Moved(0, 0, 1.08f), Fade("#D7C8FF", "#8A6FE0"))
            .Add(Ring(0, 0, 0.4f, 0.09f), Hex("#FFFFFF66"));
    }

    /// <summary>
    /// The shape's own distance sets the brightness: 0.58 at the edge, falling to 0.28 at a depth
    /// of 0.35 and staying there. The last layer keeps a strip of 0.03 along the inside of the edge
    /// as a solid line.
    /// </summary>
    private static Picture Zone(Shape shape) => new Picture(512)
        .Add(shape, at => Color.White.WithAlpha(0.28f + 0.3f * Math.Clamp(1 + shape(at) / 0.35f, 0, 1)))
        .Add(shape.Without(shape.Grown(-0.03f)), Color.White);

    /// <summary>An area that hurts. Its dark outline stands out on any ground, even for players who can't tell red from brown.</summary>
    private static Picture Danger(Shape shape) => new Picture(512)
        .Add(shape.Grown(0.025f).Without(shape), Color.Black.WithAlpha(0.75f))
        .Add(shape, at => Color.White.WithAlpha(0.4f + 0.3f * Math.Clamp(1 + shape(at) / 0.35f, 0, 1)))
        .Add(shape.Without(shape.Grown(-0.03f)), Color.White);

    /// <summary>A sector of the circle for warnings, centred on the upward direction.</summary>
    private static Shape Sector(float degrees)
    {
        // Half of the opening in radians, as the sector reaches equally far to both sides of up.
        var half = degrees / 2 * MathF.PI / 180;
        // The larger of two distances, to the arc and to the nearer straight side, so a point must
        // be inside both. For 120 degrees, 0, 0.5 gives the larger of -0.47 and -0.43, which is
        // inside; straight down the sine is positive, which is outside. Atan2 gets x first, so
        // that 0 means up.
        return at => MathF.Max(at.Length() - 0.97f, at.Length() * MathF.Sin(MathF.Abs(MathF.Atan2(at.X, at.Y)) - half));
    }

    /// <summary>
    /// Gives the opacity for one point of the sight: a bright line at the far end, fainter ones
    /// along the sides, and a faint area that grows stronger with the distance.
    /// </summary>
    private static float Sight(Vector2 at)
    {
        // From 0 at the hero to 1 at the far edge.
        var far = (at.Y + 1) / 2;
        // Checked before the sides, so the line at the top runs through to the corners.
        if (far > 0.975f)
            return 0.85f;
        // The sides grow from 0 to nearly 0.5. The area grows with the square: 0.06 halfway and
        // about 0.17 just below the line.
        return MathF.Abs(at.X) > 0.965f ? 0.5f * far : 0.02f + 0.16f * far * far;
    }

    /// <summary>A beam from the middle up, with soft sides, that fades out.</summary>
    private static float Beam(Vector2 at)
    {
        // 0 in the middle of the beam and 1 at its side, 0.3 radians or about 17 degrees from up.
        var side = MathF.Abs(MathF.Atan2(at.X, at.Y)) / 0.3f;
        // Three factors: soft sides, a fade from half the radius to the edge, and a gap around the
        // lamp, which is dark up to 0.12 and open from 0.32 on.
        return side >= 1 ? 0 : (1 - side * side) * Math.Clamp((1 - at.Length()) * 2, 0, 1) * Math.Clamp(at.Length() * 5 - 0.6f, 0, 1);
    }

    /// <summary>
    /// A disc with seven bulges on its rim, joined to one shape before it is drawn, so no seams
    /// show inside.
    /// </summary>
    private static Picture Puddle()
    {
        var puddle = Circle(0, 0, 0.6f);
        // The seed fixes the outline. Another call to random in the loop, or a new order, changes
        // all that follows it.
        var random = new Random(6);
        for (var i = 0; i < 7; i++)
        {
            // Steps of a seventh of the circle, each pushed on by up to 0.4 radians, so the bulges
            // are uneven but leave no side bare.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + random.NextSingle() * 0.4f);
            // At most 0.56 + 0.36 = 0.92 from the middle, so the puddle isn't cut off by the
            // border of the picture.
            puddle = puddle.And(Circle(sin * 0.56f, cos * 0.56f, 0.2f + 0.16f * random.NextSingle()));
        }

        // The smaller grey shape leaves a lighter rim, and the arc on top is a reflection.
        return new Picture(256).Add(puddle, at => Color.White.WithAlpha(0.75f), 0.02f).Add(puddle.Grown(-0.1f), new Color(0.86f, 0.86f, 0.86f))
            .Add(Arc(-0.1f, 0.06f, 0.46f, 0.07f, -70, -10), Color.White);
    }

    /// <summary>The print of a round stamp with a star; the ground shows through thin ink.</summary>
    private static Picture Seal()
    {
        var seal = Ring(0, 0, 0.88f, 0.1f).And(Ring(0, 0, 0.62f, 0.05f), Star(0, 0, 5, 0.44f, 0.2f, 0.02f));
        // Twelve short marks between the two rings, one every 30 degrees.
        for (var i = 0; i < 12; i++)
            seal = seal.And(Box(0, 0.75f, 0.1f, 0.12f, 0.02f).Turned(i * 30));
        // The scratches are cut last, so they run through rings, marks and star alike.
        return new Picture(256).Add(seal.Without(Line(0.05f, -0.9f, 0.3f, 0.2f, 0.7f), Line(0.04f, -0.3f, -0.8f, 0.9f, -0.2f)), Color.White);
    }

    /// <summary>A hatched border with a robot in the middle.</summary>
    private static Picture Spawner()
    {
        var rim = Ring(0, 0, 0.86f, 0.2f);
        // The first of 16 blocks; the loop starts at 1 because this one needs no turn.
        var hatches = Box(0, 0.86f, 0.2f, 0.4f, 0);
        for (var i = 1; i < 16; i++)
            hatches = hatches.And(Box(0, 0.86f, 0.2f, 0.4f, 0).Turned(i * 22.5f));
        // Only what lies in both rim and blocks remains, which makes the border dashed. The robot
        // is joined afterwards, or it would be cut away as well.
        var sign = rim.Within(hatches).And(Icons.All()["robot"].Moved(0, 0, 0.6f));
        // The black copy is 0.02 larger and shows as an outline, so the white sign can be read on
        // bright ground.
        return new Picture(256).Add(Circle(0, 0, 0.96f), Color.White.WithAlpha(0.16f)).Add(sign.Grown(0.02f), Color.Black).Add(sign, Color.White);
    }

    /// <summary>Small waves in the evening sun: the borders between random cells. The picture can be tiled.</summary>
    private static Picture Water()
    {
        // Few columns and many rows make cells that are wider than high: about 102 by 47 pixels.
        const int columns = 5, rows = 11;
        // Used up before drawing begins. The colour function below runs on several threads, where
        // a shared Random would not be reliable, and so it only reads the crests.
        var random = new Random(12);
        var crests = new Vector2[columns, rows];
        // A view of the whole table as one row, so that one loop fills it. Each crest stays
        // between 0.1 and 0.9 of its cell, so two never coincide.
        foreach (ref var crest in MemoryMarshal.CreateSpan(ref crests[0, 0], crests.Length))
            crest = new Vector2(random.NextSingle(), random.NextSingle()) * 0.8f + new Vector2(0.1f);
        var (deep, clear, foam, glint) = (Hex("#1E5566"), Hex("#2F7C86"), Hex("#79B9B6"), Hex("#FFE3B8"));
        return new Picture(512).Add(_ => -1, at =>
        {
            // From the picture's -1 to 1 into cells, 0 to 5 across and 0 to 11 up. The shift that
            // follows has two whole waves over the picture, so it is the same at opposite borders
            // and the tiles still fit.
            var place = (at + Vector2.One) / 2 * new Vector2(columns, rows);
            // Makes the waves slightly wavy.
            place += 0.16f * new Vector2(MathF.Sin(place.Y * MathF.Tau * 2 / rows), MathF.Sin(place.X * MathF.Tau * 2 / columns));
            // The two nearest crests are needed, because a border is where both are equally far
            // away.
            var (nearest, next) = (float.MaxValue, float.MaxValue);
            var (toNearest, toNext) = (Vector2.Zero, Vector2.Zero);
            var (left, low) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
            // The point's own cell and the eight around it: i = 0 is the one at the lower left, 4
            // its own, 8 the upper right.
            for (var i = 0; i < 9; i++)
            {
                var (column, row) = (left + i % 3 - 1, low + i / 3 - 1);
                // The remainder takes the crest from the other side of the picture, which makes it
                // tile. The size is added first, since a remainder in C# can be negative: column
                // -1 becomes 4. The offset uses the column before the remainder, so the distance
                // stays right across the border.
                var way = crests[(column + columns) % columns, (row + rows) % rows] + new Vector2(column, row) - place;
                var away = way.Length();
                // The former nearest moves to second place; simply overwriting it would lose it.
                if (away < nearest)
                {
                    (next, toNext) = (nearest, toNearest);
                    (nearest, toNearest) = (away, way);
                }
                else if (away < next)
                {
                    (next, toNext) = (away, way);
                }
            }

            // Broad patches between 0 and 1 that decide where the water is lively. Their waves
            // also close at the borders.
            var swell = 0.5f + 0.25f * (MathF.Sin(at.X * MathF.PI * 2) + MathF.Sin(at.Y * MathF.PI * 2 + 1 + MathF.Sin(at.X * MathF.PI)));
            // The wind blows from one side, so crests along it are faint.
            var across = MathF.Abs(Vector2.Normalize(toNext - toNearest).Y);
            // 1 on a border and 0 once the distances differ by 0.06 to 0.22, so lively patches get
            // broader lines. The third power dims slanting borders: at 45 degrees about 0.35 is
            // left.
            var line = Math.Clamp(1 - (next - nearest) / (0.06f + 0.16f * swell), 0, 1) * across * across * across;
            var water = Color.Lerp(Color.Lerp(deep, clear, swell), clear, Math.Clamp(nearest * 0.5f, 0, 1));
            // Squared, so that foam gathers at the middle of a line; at most 0.25 to 0.8 of it is
            // mixed in.
            water = Color.Lerp(water, foam, line * line * (0.25f + 0.55f * swell));
            // Glints appear only on strong lines in lively patches. They start at nothing when
            // swell is 0.62, so they have no hard outline there, and are full from 0.87 on.
            return Color.Lerp(water, glint, line > 0.72f && swell > 0.62f ? Math.Clamp((swell - 0.62f) * 4, 0, 1) : 0);
        });
    }

    /// <summary>Burnt ground, darkest in its middle, with tongues of soot.</summary>
    private static Picture Scorch()
    {
        var soot = Hex("#1E1512");
        var picture = new Picture(256);
        var random = new Random(4);
        // Thin tongues of 0.22 opacity that overlap near the middle, where they add up: two of
        // them already give 0.39.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13 + random.NextSingle() * 0.4f);
            var reach = 0.5f + 0.34f * random.NextSingle();
            // A triangle with its tip at reach and its base across the middle, 0.14 to either side
            // at a right angle to the tongue. With the rounding and the soft edge the tip stays
            // inside the picture.
            picture.Add(Polygon(0.03f, sin * reach, cos * reach, cos * 0.14f, -sin * 0.14f, -cos * 0.14f, sin * 0.14f), _ => soot.WithAlpha(0.22f), 0.09f);
        }

        // The wide softness lets the dark middle fade out between 0.1 and 0.9 from the centre, so
        // it has no visible rim over the tongues.
        return picture.Add(Circle(0, 0, 0.5f), _ => soot.WithAlpha(0.62f), 0.4f);
    }

    /// <summary>A few soft balls, lit from above.</summary>
    private static Picture Smoke()
    {
        var picture = new Picture(128);
        var random = new Random(9);
        for (var i = 0; i < 9; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the balls evenly without putting
            // two in the same direction.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // At most 0.36 + 0.44 from the middle, and 0.16 for the soft edge, so the smoke ends
            // before the border.
            var (x, y, radius) = (sin * 0.36f, cos * 0.32f, 0.3f + 0.14f * random.NextSingle());
            // Each ball is shaded by its own height: the share of white is 0.1 at its bottom, 0.6
            // in the middle and full near its top. With 0.8 opacity the balls below shine through.
            picture.Add(Circle(x, y, radius), at => Color.Lerp(new Color(0.72f, 0.72f, 0.74f), Color.White, (at.Y - y) / radius * 0.5f + 0.6f).WithAlpha(0.8f), 0.16f);
        }

        return picture;
    }
}
