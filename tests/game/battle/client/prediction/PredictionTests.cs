/*
 * Checks which of three sights below the hero's view can be seen: the sector preview, the circle
 * preview or the weapon's own sight. The ability comes from config texts written in the test, so
 * its two areas and its cast time of 0.5 seconds are known. The previews are switched through the
 * hero's ImpactPredictions on the server, and after each step a local helper compares all three at
 * once.
 */
namespace Vortane.Tests.Battle;

public sealed class PredictionTests
{
    /// <summary>While the player aims or casts, the ability's preview replaces the weapon's sight.</summary>
    [Fact]
    public void PreviewTakesThePlaceOfTheSight()
    {
        var content = GameContent.OpenAtOnce(new ContentTexts
        {
            ["configs/abilities/loose-cable.json"] = """
                { "type": "ImpactConfig", "id": "loose-cable", "name": "Ability/LooseCable", "description": "Ability/LooseCable/Description", "castData": { "duration": 0.5 },
                  "effects": [{ "id": "a", "area": { "type": "Sector", "value1": 5, "value2": 90, "prediction": { "view": "battle/previews/loose-cable", "visibleAtExecution": true } } },
                              { "id": "b", "area": { "prediction": { "view": "battle/previews/tea-break" } } }] }
                """,
            ["configs/abilities/loose-cable-2.json"] = """{ "type": "ImpactConfig", "from": "configs/abilities/loose-cable", "id": "loose-cable-2" }""",
        });
        using var battle = new TestBattle(content: content);
        var hero = TestBattle.Hero(battle.Server);
        var (predictions, ability) = (hero.View!.ImpactPredictions!, hero.ImpactRoster!.Abilities[0].Data.Config!);
        var sight = hero.View.GetBelow<WeaponSight>(inactive: true)!.SceneObject;
        var sector = hero.View.GetBelow<ProceduralSectorPredictionView>(inactive: true)!;
        // The query by the general type finds the sector's view too, so that one is filtered out;
        // otherwise Single would meet two and throw.
        var circle = hero.View.GetAllBelow<AffectAreaPredictionView>(inactive: true).Single(view => view is not ProceduralSectorPredictionView).SceneObject;
        // With 5 and 90 in the config, the far corners lie at x = ±5 and z = 5, which is 45
        // degrees to each side. So 5 is the depth along z, not the way to a corner, which is about
        // 7.07.
        Assert.Equal([new(-0.25f, 0, 0), new(0.25f, 0, 0), new(5, 0, 5), new(-5, 0, 5)], sector.Get<MeshRenderer>()!.SharedMesh!.Vertices.Select(Rounded));

        // The sight's state isn't passed in but derived: it must be active exactly when neither
        // preview is.
        void Expect(bool isSector, bool isCircle) =>
            Assert.Equal((isSector, isCircle, !isSector && !isCircle), (sector.SceneObject.Active, circle.Active, sight.Active));
        Expect(false, false);
        battle.Server.Run(() => predictions.Show(ability));
        Expect(true, true);
        // Only the first effect sets visibleAtExecution, so the circle goes and the sector stays.
        battle.Server.Run(() => predictions.ShowAtExecution(ability));
        Expect(true, false);
        battle.Run(0.3);
        // The second call comes at 0.3 of 0.5 seconds and has to start the time anew. At 0.6
        // seconds the sector is therefore still there, and it goes only when 0.6 seconds have
        // passed since this call.
        battle.Server.Run(() => predictions.ShowAtExecution(ability));
        battle.Run(0.3);
        Expect(true, false);
        battle.Run(0.3);
        Expect(false, false);
    }

    private static Vector3 Rounded(Vector3 point) => new(MathF.Round(point.X, 3), point.Y, MathF.Round(point.Z, 3));
}
