/*
 * Checks that a gate opens and closes as the player's own hero enters and leaves its area. A
 * joined player has a world apart from the dedicated server's, so the hero is moved on the server
 * and the gate is read in the player's world.
 */
namespace Vortane.Tests;

public sealed class ArenaGateTests
{
    [Fact]
    public void OpensForThePlayersOwnHero()
    {
        using var battle = new TestBattle(dedicated: true, GameContent.OpenAtOnce(new ContentTexts
        {
            ["gate.json"] = """{ "type": "AnimatorController", "parameters": [{ "name": "open", "kind": "Trigger" }, { "name": "close", "kind": "Trigger" }] }""",
            ["battle/props/yard.json"] = """
                {
                  "components": [
                    { "type": "Animator", "controller": "gate" },
                    { "type": "ShowByCameraTargetAnimation", "animator": "#:Animator", "showTrigger": "open", "hideTrigger": "close", "showArea": "#Area" }
                  ],
                  "children": [{ "name": "Area", "position": [0, 0, 8], "scale": [4, 4, 4] }]
                }
                """,
        }));
        var player = battle.Join();
        var gate = player.World.Scenes.Single<ShowByCameraTargetAnimation>().Get<Animator>()!;
        // The area lies around (0, 0, 8), so (1, 0, 7) is inside. A trigger that was set stays at
        // 1, so the last row expects both.
        foreach (var (place, expected) in new[] { (Vector3.Zero, (0f, 0f)), (new(1, 0, 7), (1f, 0f)), (Vector3.Zero, (1f, 1f)) })
        {
            battle.Server.Run(() => TestBattle.On(battle.Server, TestBattle.Hero(player))!.UnitMovement.ResetMovement(place, Vector3.Zero));
            battle.Run(1.2);
            Assert.Equal(expected, (gate.Get("open"), gate.Get("close")));
        }
    }
}
