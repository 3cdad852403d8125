/*
 * Puts looks of statuses on a spawned unit and inspects the particle systems and materials of its
 * view. One test takes three looks written as config texts and ends each in two ways, by disposing
 * of the look or by deinitialising the unit's view, and expects the view to be as it was before.
 * The other copies the looks stored under the statuses' address onto one unit and checks the
 * height of their particles.
 */
namespace Vortane.Tests;

/// <summary>What status effects add to a unit's looks can be seen, and is removed again, at its time or at once.</summary>
public sealed class StatusLookTests
{
    private const string Fire = """{ "type": "BonesBurnViewVFX", "particleSystemTemplate": "battle/statuses/burn" }""";
    private const string Soot = """{ "type": "BurnMaterialViewVFX", "bodyMaterial": "materials/heat", "beginColor": "#FFFFFF", "endColor": "#000000" }""";
    private const string Shine = """{ "type": "GlowMaterialAnimationViewVFX", "material": "materials/heat" }""";

    /// <summary>
    /// After the look come the seconds until it is inspected, the least number of added particle
    /// systems, the number of materials on the first renderer (1 is the unit's own, 2 means one was
    /// added) and the seconds it may take to vanish.
    /// </summary>
    [Theory]
    [InlineData("fires on the limbs", Fire, 1, 5, 1, 25)]
    [InlineData("soot, after two seconds", Soot, 2.5, 0, 2, 0.1)]
    [InlineData("a shine", Shine, 0.5, 0, 2, 0.5)]
    public void ItComesAndGoes(string why, string look, double seconds, int leastFires, int layers, double secondsAfter)
    {
        var content = GameContent.OpenAtOnce(new ContentTexts { ["look.json"] = $$"""{ "components": [{{look}}] }""" });
        foreach (var isTaken in new[] { false, true })
        {
            // Both ways of ending get a battle of their own, so the second begins with a view that
            // nothing has been added to or taken from.
            using var battle = new TestBattle(content: content);
            var view = battle.Spawn("hauler", new(0, 0, 4)).View!;
            UnitViewVFX vfx = null!;
            // The unit may have particle systems of its own, so the checks use the difference from
            // this number. Inactive ones count too: a look that was merely switched off would
            // still be noticed.
            var before = Count();
            battle.Server.Run(() =>
            {
                vfx = battle.Server.World.Copy(content.LoadNow<UnitViewVFX>("look"), view.Transform);
                vfx.Init(null, view);
            });
            battle.Run(seconds);
            Assert.True((Count() - before >= leastFires, view.Renderers[0].SharedMaterials.Count) == (true, layers), why);
            if (isTaken)
                battle.Server.Run(view.Deinit);
            else
                battle.Server.Run(vfx.Dispose);
            // A look that ends by itself may fade, fire for up to 25 seconds. When the whole view
            // is deinitialised, 0.1 seconds must do for each look.
            battle.Run(isTaken ? 0.1 : secondsAfter);
            Assert.True((before, 1, false) == (Count(), view.Renderers[0].SharedMaterials.Count, vfx.Exists()), $"{why}, {(isTaken ? "with its unit" : "by itself")}: {Count() - before}, {view.Renderers[0].SharedMaterials.Count}");

            int Count() => view.SceneObject.GetAllBelow<ParticleSystem>(inactive: true).Count();
        }
    }

    /// <summary>The ground would hide them.</summary>
    [Fact]
    public void NoParticlesStartInTheGround()
    {
        using var battle = new TestBattle();
        var view = battle.Spawn("picker", new(0, 0, 4)).View!;
        battle.Server.Run(() =>
        {
            // The looks are found by address, so a new one stored under this prefix is tested
            // without a change here.
            foreach (var address in GameContent.All.Addresses.Where(address => address.StartsWith("battle/statuses/")))
                battle.Server.World.Copy(GameContent.All.LoadNow<UnitViewVFX>(address), view.Transform).Init(null, view);
        });
        battle.Run(1);
        var systems = view.SceneObject.GetAllBelow<ParticleSystem>().Where(system => system.IsAlive).ToArray();
        // Without this, the next check would also pass if no particle system had started.
        Assert.True(systems.Length > 15);
        // Comparing names with an empty list makes a failure say which systems are to blame.
        Assert.Equal([], systems.Where(system => system.Particles.ToArray().Any(particle => HeightOf(particle, system) < 0)).Select(system => system.SceneObject.Name));

        // Particles of a system that doesn't simulate in world space have positions relative to
        // it, and these must be converted before their Y can be compared with the ground at 0.
        static float HeightOf(in Particle particle, ParticleSystem system) =>
            (system.Space == ParticleSpace.World ? particle.Position : system.Transform.PointToWorld(particle.Position)).Y;
    }
}
