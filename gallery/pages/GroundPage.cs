/*
 * Collects the cases where the drawing order or the material decides what is seen, in one still
 * scene. Show places warnings, flat pictures, characters with different materials, a line and a
 * container. AddWarning, AddFlat and AddBody each build one object, and the latter two return its
 * renderer for further changes. AddOverlay comes last and changes the layers of the main camera,
 * which Show keeps from Stage.Light.
 */
using Engine;

namespace Gallery;

/// <summary>Drawings on the ground and over characters: warnings with masks, marks, lines, layers of materials, a second camera.</summary>
public sealed class GroundPage : IPage
{
    public string Title => "Ground";

    public void Show(SceneObject stage, UiRect screen)
    {
        var camera = Stage.Light(stage, new Vector3(0, 11, -9.5f), 42);
        Stage.Ground(stage);

        // Warnings that overlap; each has a shrinking mask, which must only cut its own picture.
        AddWarning(stage, "circle", new Vector3(-5.5f, 0, 2.5f), 3, 2);
        // The warnings take the orders 2, 4 and 6, because each also uses the number below its
        // own.
        AddWarning(stage, "sector120", new Vector3(-3.6f, 0, 0.4f), 3.4f, 4);
        AddWarning(stage, "square", new Vector3(0.5f, 0, 3.4f), 4, 6);
        AddFlat(stage, "selection", new Vector3(4.2f, 0, -1), 1.6f, "#3DDC84", 8);
        // Order -1 lies below the lowest one that a warning uses, so the scorch mark stays under
        // them all.
        AddFlat(stage, "scorch", new Vector3(6.5f, 0, 3), 2.4f, "#FFFFFF", -1);
        for (var i = 0; i < 3; i++)
            AddFlat(stage, "arrow", new Vector3(4.2f, 0, 0.9f + i * 0.9f), 1, "#3DDC84", 8).Transform.Rotation = Angles.FromEuler(new Vector3(90, 0, 0));

        AddBody(stage, new Vector3(4.2f, 0, -1), null);
        AddBody(stage, new Vector3(-1.6f, 0, -2), new Material { Kind = MaterialKind.Glow, Color = new Color(0.25f, 0.7f, 1, 0.7f) });
        AddBody(stage, new Vector3(0.2f, 0, -2), new Material { Kind = MaterialKind.Transparent, Color = new Color(0.1f, 0.06f, 0.04f, 0.75f) });
        var hit = AddBody(stage, new Vector3(2, 0, -2), null);
        // The flash is set on this one character's first material: white, at a power of 0.7.
        hit.Materials[0].SetColor(Material.FlashColor, Color.White);
        hit.Materials[0].SetFloat(Material.FlashPower, 0.7f);
        AddBody(stage, new Vector3(-3.4f, 0, -2), null).Materials[0].Alpha = 0.4f;

        var laser = new SceneObject(stage.World, "Laser", stage).Add<LineRenderer>();
        laser.Points.AddRange([new Vector3(4.5f, 1, -0.6f), new Vector3(9, 1, 6)]);
        laser.SharedMaterials = [stage.World.Content.LoadNow<Material>("materials/aim-line")];
        laser.StartWidth = laser.EndWidth = 0.24f;
        laser.StartColor = laser.EndColor = new Color(1, 0.2f, 0.15f);

        var veiled = stage.World.Copy(stage.World.Content.LoadNow<SceneObject>("harbour/container"), stage.Transform, new Pose(new Vector3(-6.5f, 0, -2.6f), Quaternion.Identity));
        // Replaces the container's own materials, so the character behind it can be judged through
        // the new one.
        veiled.Get<MeshRenderer>()!.SharedMaterials = [stage.World.Content.LoadNow<Material>("materials/clear")];
        AddBody(stage, new Vector3(-6, 0, -0.6f), null);

        AddOverlay(stage, camera);
    }

    private static void AddWarning(SceneObject stage, string shape, Vector3 place, float size, int order)
    {
        var warning = stage.World.Copy(stage.World.Content.LoadNow<SceneObject>("effects/warnings/" + shape), stage.Transform, new Pose(place, Quaternion.Identity));
        warning.Find("Model")!.Transform.LocalScale = new Vector3(size);
        // The area takes the lower of the two orders, so that the fill is drawn over it.
        warning.Find("Model/Area")!.Get<SpriteRenderer>()!.SortingOrder = order - 1;
        warning.Find("Model/Fill")!.Get<SpriteRenderer>()!.SortingOrder = order;
        var mask = warning.Find("Model/Mask")!.Get<SpriteMask>()!;
        (mask.From, mask.To) = (order - 1, order);
        // The mask shrinks from full size to nothing in 2.4 seconds and starts again. Only x and y
        // change, and the tween is tied to the mask's object because its setter writes to that
        // object.
        stage.World.Tweens.To(() => 1f, scale => mask.Transform.LocalScale = new Vector3(scale, scale, 1), 0, 2.4f).Looped().TiedTo(mask.SceneObject);
    }

    private static SpriteRenderer AddFlat(SceneObject stage, string picture, Vector3 place, float size, string color, int order)
    {
        var sprite = new SceneObject(stage.World, picture, stage).Add<SpriteRenderer>();
        sprite.Sprite = stage.World.Content.LoadNow<Sprite>("pictures/ground/" + picture);
        sprite.DrawSize = new Vector2(size);
        // A colour that can't be parsed gives white, which means a typing error shows the picture
        // without a tint instead of failing.
        sprite.Color = Color.TryParse(color, out var parsed) ? parsed : Color.White;
        sprite.SortingOrder = order;
        // The small lift keeps the picture out of the plane y = 0 on which the objects stand,
        // where surfaces at the same depth could flicker.
        sprite.Transform.Position = place + Vector3.UnitY * 0.02f;
        sprite.Transform.Rotation = Angles.FromEuler(new Vector3(90, 0, 0));
        return sprite;
    }

    private static BodyRenderer AddBody(SceneObject stage, Vector3 place, Material? over)
    {
        var unit = stage.World.Copy(stage.World.Content.LoadNow<SceneObject>("characters/heroes/fenna"), stage.Transform, new Pose(place, Angles.FromEuler(new Vector3(0, 170, 0))));
        var body = unit.Get<BodyRenderer>()!;
        // Null leaves the character with its own materials; anything else is added to them, not
        // put in their place.
        if (over is not null)
            body.AddMaterial(over);
        return body;
    }

    /// <summary>Adds a camera that draws its own layer over the picture of the first one, in front of everything.</summary>
    private static void AddOverlay(SceneObject stage, Camera below)
    {
        const int layer = 30;
        // The two masks must complement each other: the first camera draws every layer but 30, the
        // second only layer 30. If they overlapped, objects would be drawn twice. This also
        // overwrites any mask that the first camera had.
        below.Layers = new LayerMask(~(1u << layer));
        var camera = new SceneObject(stage.World, "Overlay", stage).Add<Camera>();
        // The pose and the field of view are copied once, which is enough as long as this page's
        // camera stands still.
        camera.Transform.Position = below.Transform.Position;
        camera.Transform.Rotation = below.Transform.Rotation;
        camera.FieldOfView = below.FieldOfView;
        camera.Layers = new LayerMask(1u << layer);
        below.Overlays.Add(camera);
        // At y = -3 the barrel is below the plane of the other objects, so it shows that the
        // overlay ignores what the first camera drew.
        var barrel = stage.World.Copy(stage.World.Content.LoadNow<SceneObject>("harbour/barrel"), stage.Transform, new Pose(new Vector3(0, -3, 5), Quaternion.Identity));
        barrel.Layer = layer;
    }
}
