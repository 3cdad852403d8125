/*
 * Sets up the battle scene: light, camera, ground and props, then three heroes facing nine bots,
 * and the HUD on top. Each character is a copy of a loaded template that gets a Fighter, which
 * knows its home, its side and the list of all fighters.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>A dozen characters walk, shoot, die and come back among the walls of a quay.</summary>
public sealed class BattlePage : IPage
{
    private static readonly string[] Heroes = ["heroes/vega", "heroes/brock", "heroes/iris"];
    /// <summary>
    /// A name that occurs several times puts several copies of that bot on the field.
    /// </summary>
    private static readonly string[] Bots = ["bots/gunner", "bots/grunt", "bots/stalker", "bots/gunner", "bots/grunt", "bots/brute", "bots/gunner", "bots/grunt", "bots/stalker"];

    private static readonly (string Prop, float X, float Z, float Turn)[] Props =
    [
        ("wall", -5, 2, 0), ("wall", 4.5f, 3.5f, 90), ("wall", 1, -2.5f, 20), ("crate", -2, 4.5f, 15), ("crate", -0.7f, 4.9f, -8), ("barrel", 6.5f, -1, 0), ("barrel", 7.1f, -0.3f, 0),
        ("containerGreen", -10.5f, 3, 12), ("containerYellow", 10.5f, 5, -20), ("containerGrey", 2.5f, 10.5f, 90), ("bush", -7, -3, 0), ("tree", 8.5f, -4, 0), ("lamp", -3.4f, 7.5f, 160), ("bollard", -8, -6.5f, 0), ("bollard", 7, -7, 0),
    ];

    public string Title => "Battle";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 15.5f, -12.5f), 40);
        var content = stage.World.Content;
        Stage.Ground(stage);

        foreach (var (prop, x, z, turn) in Props)
            stage.World.Copy(content.LoadNow<SceneObject>("props/" + prop), stage.Transform, new Pose(new Vector3(x, 0, z), Angles.FromEuler(new Vector3(0, turn, 0))));
        var all = new List<Fighter>();
        Enter(Heroes, isHero: true);
        Enter(Bots, isHero: false);
        Hud.Build(screen);

        void Enter(string[] names, bool isHero)
        {
            for (var i = 0; i < names.Length; i++)
            {
                // Centres the row on x = 0: heroes stand at -3.4, 0 and 3.4, bots from -8.8 to
                // 8.8. The bots' z cycles through 3, 4.8 and 6.6, which staggers them in depth.
                var home = new Vector3((i - (names.Length - 1) / 2f) * (isHero ? 3.4f : 2.2f), 0, isHero ? -3.5f : 3 + i % 3 * 1.8f);
                var unit = stage.World.Copy(content.LoadNow<SceneObject>("characters/" + names[i]), stage.Transform, new Pose(home, Quaternion.Identity));
                // All fighters are handed the same list, which is complete only after both calls
                // of Enter.
                all.Add((Fighter)unit.Add(new Fighter(home, isHero, all)));
            }
        }
    }
}
