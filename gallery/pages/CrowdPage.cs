/*
 * Fills the harbour yard with a fixed load for judging how a full battle draws. Show places the
 * characters in a grid, gives them differing animation states, scatters fires among them and lays
 * the battle interface on top. Everything derives from the loop index, so each visit builds the
 * same scene.
 */
using Engine;

namespace Gallery;

/// <summary>The most that a battle can show at once: a hundred characters of twelve meshes, hundreds of particles and the whole interface.</summary>
public sealed class CrowdPage : IPage
{
    private const int Units = 100, Sparks = 30;

    public string Title => "Crowd";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 17, -14), 42);
        var content = stage.World.Content;
        stage.World.Copy(content.LoadNow<SceneObject>("harbour/yard"), stage.Transform);

        for (var i = 0; i < Units; i++)
        {
            // Units 0, 5, 10 and so on are heroes, taking the four names in turn; the others use
            // only the first three robots.
            var name = i % 5 == 0 ? LineUpPage.Heroes[i / 5 % 4] : LineUpPage.Robots[i % 3];
            var unit = stage.World.Copy(content.LoadNow<SceneObject>("characters/" + name), stage.Transform);
            unit.Transform.Position = new Vector3(i % 14 * 1.7f - 11, 0, i / 14 * 2 - 6);
            unit.Transform.Rotation = Angles.FromEuler(new Vector3(0, i * 40, 0));
            var animator = unit.Get<Animator>()!;
            animator.Set("Forward", 1);
            animator.Set("Aiming", i % 2);
            // Different starting times keep the characters from moving in step.
            animator.Advance(i * 0.13f);
        }

        for (var i = 0; i < Sparks; i++)
        {
            var fire = stage.World.Copy(content.LoadNow<SceneObject>("effects/burn"), stage.Transform);
            fire.Transform.Position = new Vector3(i % 6 * 4 - 10, 0.4f, i / 6 * 3 - 6);
        }

        Hud.Build(screen);
    }
}
