namespace Vortane.Tests;

/// <summary>Each place of the campaign, as it is when a battle begins there.</summary>
public sealed class MissionPlacesTests
{
    [Theory]
    [InlineData("rust-harbour")]
    [InlineData("pier-seven")]
    [InlineData("container-maze")]
    [InlineData("the-ferry-is-late")]
    [InlineData("low-tide")]
    [InlineData("customs-house")]
    [InlineData("crane-row")]
    [InlineData("the-harbourmaster")]
    [InlineData("pier-seven-night")]
    [InlineData("container-maze-night")]
    [InlineData("low-tide-night")]
    [InlineData("customs-house-night")]
    [InlineData("breakwater")]
    [InlineData("overtime")]
    public void RobotsFindTheHeroesFromEveryGate(string mission)
    {
        using var game = TestGame.InMenu();
        game.Host(_ => game.World.Container.Resolve<IConfigCollection<IMissionConfig>>()[mission]);
        game.RunUntil(() => game.IsPlaying);
        var hero = game.World.Network.Client.Player!.Transform.Position;
        var gates = game.World.Scenes.Single<SurvivalWaveSpawnerCollection>().Spawners;
        Assert.Equal(3, gates.Count);
        foreach (var gate in gates)
        {
            var from = gate.Transform.Position;
            var way = new WalkPath();
            Assert.Equal(PathResult.Complete, game.World.Paths.Find(from, hero, ~0, way));
            // Robots that appear inside of things are pushed out of them, and large ones on top of them.
            Assert.Equal(0, game.World.Physics.OverlapSphere(from + Vector3.UnitY * 1.45f, 1.4f, new Collider[1], hitTriggers: false));
            for (var turn = 0; turn < 360; turn += 15)
            {
                var edge = from + new Vector3(0, 0.5f, 1.6f).RotateY(turn);
                Assert.True(game.World.Physics.OverlapSphere(edge, 0.4f, new Collider[1], hitTriggers: false) == 0, $"Something stands at the edge of {gate}, at {edge}.");
            }

            // No robots appear behind the heroes, or so near that players can't see them coming.
            Assert.True(Vector3.Distance(from, hero) > 14 && from.Z > hero.Z, $"{gate} is at {from}, the hero at {hero}.");
        }
    }
}
