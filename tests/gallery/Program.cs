using System.Numerics;
using Engine;
using Engine.Desktop;

var world = new World(new WorldSettings { Device = new DesktopDevice("Gallery") });
var camera = new SceneObject(world, "camera") { Tag = Camera.MainTag }.Add<Camera>();
camera.FieldOfView = 40;
camera.Transform.Position = new Vector3(0, 14, -13);
camera.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0, 0.8f, 0);
var sun = new SceneObject(world, "sun").Add<Sun>();
sun.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(-0.7f, 0.95f, 0);

Mesh Make(Action<MeshBuilder> add) { var b = new MeshBuilder(); add(b); return b.Build(); }
MeshRenderer Put(Mesh mesh, Vector3 at, Color color, SceneObject? parent = null, float glow = 0)
{
    var o = new SceneObject(world, "o", parent);
    o.Transform.LocalPosition = at;
    var r = o.Add<MeshRenderer>();
    r.SharedMesh = mesh;
    r.SharedMaterials = [new Engine.Material { Color = color, Glow = glow }];
    return r;
}

Put(Make(b => b.Box(new(40, 1, 40), 0.1f)), new(0, -0.5f, 0), new(0.62f, 0.57f, 0.48f));
var wall = Make(b => b.Box(new(4, 1.6f, 0.7f), 0.12f));
Put(wall, new(-4, 0.8f, 3), new(0.45f, 0.5f, 0.58f));
Put(wall, new(5, 0.8f, 1), new(0.45f, 0.5f, 0.58f));
var torso = Make(b => { b.Box(new(0.7f, 0.8f, 0.45f), 0.1f, 1.15f); b.Color = new(0.2f, 0.2f, 0.25f); b.Place = Matrix4x4.CreateTranslation(0, -0.45f, 0); b.Box(new(0.6f, 0.15f, 0.4f), 0.04f); });
var head = Make(b => { b.Ball(new(0.5f, 0.5f, 0.5f), 4); });
var limb = Make(b => b.Box(new(0.22f, 0.7f, 0.24f), 0.06f));
for (var i = 0; i < 24; i++)
{
    var unit = new SceneObject(world, "unit");
    unit.Transform.Position = new Vector3(i % 8 * 1.8f - 6, 0, i / 8 * 2.2f - 3);
    unit.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(i * 0.7f, 0, 0);
    var color = i % 3 == 0 ? new Color(0.1f, 0.55f, 0.95f) : new Color(0.92f, 0.3f, 0.22f);
    Put(torso, new(0, 1.1f, 0), color, unit);
    Put(head, new(0, 1.8f, 0), new(0.95f, 0.78f, 0.62f), unit);
    Put(limb, new(0.5f, 1.1f, 0), color, unit);
    Put(limb, new(-0.5f, 1.1f, 0), color, unit);
    Put(limb, new(0.2f, 0.35f, 0), new(0.2f, 0.22f, 0.3f), unit);
    Put(limb, new(-0.2f, 0.35f, 0), new(0.2f, 0.22f, 0.3f), unit);
}
var fx = new SceneObject(world, "fx");
fx.Transform.Position = new(1, 0.3f, -4);
var ps = fx.Add<ParticleSystem>();
var root = new SceneObject(world, "screen", null, new UiRect());
root.Add<PointerCatcher>();
root.Add<Canvas>();
var screen = (UiRect)root.Transform;
var card = screen.AddPanel("card");
card.Rect.AnchorMin = card.Rect.AnchorMax = new(0, 1);
card.Rect.Pivot = new(0, 1);
card.Rect.AnchoredPosition = new(40, -40);
card.Rect.SizeDelta = new(700, 900);
var column = card.Rect.AddColumn("m");
column.Rect.Stretch(new Insets(30));
column.Rect.AddText("Display 0123", "display");
column.Rect.AddText("Title of a thing", "title");
column.Rect.AddText("Heading: Quick brown fox", "heading");
column.Rect.AddText("Body: the quick brown fox jumps over the lazy dog", "body");
column.Rect.AddText("Soft: the quick brown fox jumps over the lazy dog", "soft");
column.Rect.AddText("Small: the quick brown fox jumps over the lazy dog", "small");
column.Rect.AddText("LABEL: the quick brown fox jumps over the lazy dog", "label");
column.Rect.AddButton("Battle");
column.Rect.AddButton("Settings", "secondary");
column.Rect.AddCheckBox("Check", true);
column.Rect.AddSlider(0, 1, 0.4f);
column.Rect.AddTextField("Hello world");
new GameWindow(world, "Gallery").Run();
