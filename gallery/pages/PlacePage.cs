/*
 * Lets a place be judged as in play, with the camera following a hero on a fixed round. Show
 * copies the place, creates the main camera, gives the hero a Walker with nine spots and spreads
 * forty robots in a grid. Walker computes everything from the clock and keeps no state, moving the
 * hero first and the camera after him.
 */
using Engine;

namespace Gallery;

/// <summary>A place of the harbour, seen by the battle's camera: a hero walks from corner to corner among robots.</summary>
/// <param name="middle">The radius around the middle that robots leave free.</param>
public sealed class PlacePage(string title, string place, float width = 30, float length = 32, float middle = 0) : IPage
{
    /// <summary>
    /// The camera's offset from the hero. In expressions this field hides the type of the same
    /// name, which is why the tag below is read through Engine.Camera.
    /// </summary>
    private static readonly Vector3 Camera = new(0, 14, -11);

    public string Title => title;

    public void Show(SceneObject stage, UiRect screen)
    {
        var content = stage.World.Content;
        stage.World.Copy(content.LoadNow<SceneObject>("harbour/" + place), stage.Transform);
        var camera = new SceneObject(stage.World, "Camera", stage) { Tag = Engine.Camera.MainTag }.Add<Camera>();
        (camera.FieldOfView, camera.Near) = (45, 5);
        camera.Transform.Rotation = Angles.FromEuler(new Vector3(50, 0, 0));
        var hero = stage.World.Copy(content.LoadNow<SceneObject>("characters/heroes/fenna"), stage.Transform);
        // Neighbouring spots must differ, the last and the first included, because Walker takes
        // its direction from their difference.
        hero.Add(new Walker(camera, [new(0, 0, -length / 2), new(-width / 2, 0, -length / 2), new(-width / 2, 0, 0), new(-width / 2, 0, length / 2), new(0, 0, length / 2), new(width / 2, 0, length / 2), new(width / 2, 0, 0), new(width / 2, 0, -length / 2), new(0, 0, -middle - 3)]));
        for (var i = 0; i < 40; i++)
        {
            var robot = stage.World.Copy(content.LoadNow<SceneObject>("characters/" + LineUpPage.Robots[i % LineUpPage.Robots.Length]), stage.Transform);
            // Eight columns and five rows reach from edge to edge. Robot 9 is column 1 of row 1,
            // so in a place of 30 by 32 it stands at about (-10.7, -8).
            robot.Transform.Position = new Vector3((i % 8 / 7f - 0.5f) * width, 0, (i / 8 / 4f - 0.5f) * length);
            // With the default middle of 0 no robot is hidden, since a length is never below zero.
            if (robot.Transform.Position.Length() < middle)
                robot.Active = false;
            robot.Transform.Rotation = Angles.FromEuler(new Vector3(0, 180 + i * 20, 0));
            robot.Get<Animator>()!.Set("Forward", 1);
            robot.Get<Animator>()!.Advance(i * 0.13f);
        }
    }

    private sealed class Walker(Camera camera, Vector3[] spots) : SceneComponent
    {
        private const float Each = 3;

        protected override void Frame()
        {
            // The whole part picks the leg and the fraction tells how far it has run. At 8.55
            // seconds it is 2.85: the hero is halfway from spot 2 to spot 3.
            var part = (float)(World.Clock.Now / Each);
            var (from, to) = (spots[(int)part % spots.Length], spots[((int)part + 1) % spots.Length]);
            // The hero stands still most of the time, so that developers can look at the place.
            Transform.Position = Vector3.Lerp(from, to, Math.Clamp((part % 1 - 0.7f) / 0.3f, 0, 1));
            Transform.Rotation = Angles.LookRotation(to - from);
            Get<Animator>()!.Set("Forward", part % 1 > 0.7f ? 1 : 0);
            camera.Transform.Position = Transform.Position + Camera;
        }
    }
}
