/*
 * Stages a fight in the harbour yard between a row of three heroes and three staggered rows of
 * nine bots. Show builds the light, the yard and the interface, while the local Enter places one
 * side at a time. The fighters of both sides share one list.
 */
using Engine;

namespace Gallery;

/// <summary>A dozen characters walk, shoot, die and come back among the crates of the harbour.</summary>
public sealed class BattlePage : IPage
{
    private static readonly string[] Heroes = ["heroes/fenna", "heroes/boje", "heroes/imke"];
    private static readonly string[] Bots = ["bots/riveter", "bots/picker", "bots/surveyor", "bots/riveter", "bots/picker", "bots/hauler", "bots/riveter", "bots/picker", "bots/surveyor"];

    public string Title => "Battle";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 15.5f, -12.5f), 40);
        var content = stage.World.Content;
        stage.World.Copy(content.LoadNow<SceneObject>("harbour/yard"), stage.Transform);
        var all = new List<Fighter>();
        Enter(Heroes, isHero: true);
        Enter(Bots, isHero: false);
        Hud.Build(screen);

        void Enter(string[] names, bool isHero)
        {
            for (var i = 0; i < names.Length; i++)
            {
                var home = new Vector3((i - (names.Length - 1) / 2f) * (isHero ? 3.4f : 2.2f), 0, isHero ? -3.5f : 3 + i % 3 * 1.8f);
                var unit = stage.World.Copy(content.LoadNow<SceneObject>("characters/" + names[i]), stage.Transform, new Pose(home, Quaternion.Identity));
                // The shared list is empty when the first Fighter is constructed and complete only
                // after the second Enter, so a constructor can't rely on it.
                all.Add((Fighter)unit.Add(new Fighter(home, isHero, all)));
            }
        }
    }
}
