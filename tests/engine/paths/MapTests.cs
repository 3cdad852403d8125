/*
 * Loads a small yard from JSON, lets its hero come to rest and asks for paths through the loaded
 * map. It joins content, scene loading, physics and path finding in one run, where PathTests
 * builds its ground in code. The path results depend on the order of the steps, since the barrel
 * is switched off halfway and stays off.
 */
namespace Engine.Tests;

public sealed class MapTests
{
    [Fact]
    public void MapFromContentIsStoodOnWalkedAroundAndClosed()
    {
        var content = ContentTests.Read(new()
        {
            ["scenes/yard.json"] = """
                { "objects": [
                  { "name": "Yard", "components": [{ "type": "WalkableGround", "size": [20, 10, 20] }], "children": [
                    { "name": "Floor", "position": [0, -0.5, 0], "components": [{ "type": "BoxCollider", "size": [20, 1, 20] }] },
                    { "name": "Wall", "position": [-5.5, 1, 0], "components": [{ "type": "BoxCollider", "size": [9, 2, 0.5] }] },
                    { "name": "Wall", "position": [5.5, 1, 0], "components": [{ "type": "BoxCollider", "size": [9, 2, 0.5] }] },
                    { "name": "Barrel", "layer": 22, "components": [
                      { "type": "CapsuleCollider", "center": [0, 1, 0], "radius": 0.7, "height": 2 }, { "type": "PathObstacle" }] },
                    { "name": "Meadow", "position": [0, 0, 8], "components": [{ "type": "PathArea", "areas": 2, "size": [20, 1, 4] }] } ] },
                  { "name": "Hero", "position": [0, 1, -5], "tag": "Player", "components": [
                    { "type": "Body", "mass": 70, "frozen": ["Turn"] },
                    { "type": "CapsuleCollider", "center": [0, 0.9, 0], "radius": 0.4, "height": 1.8 },
                    { "type": "SphereCollider", "isTrigger": true, "radius": 3 }] } ] }
                """,
        });
        using var world = new World(new WorldSettings { Content = content });
        using var _ = world.Enter();
        var loading = world.Scenes.Load("yard");
        // Loading advances with the world's ticks, so waiting without them would never end.
        while (!loading.IsCompleted)
            world.Tick(Ground.Step);
        // The hero starts 1 m up and needs these steps to fall and come to rest.
        for (var i = 0; i < 30; i++)
            world.Tick(Ground.Step);
        // A problem with the content that the world logs fails here, before it can show up as a
        // puzzling path.
        Assert.Empty(world.Log.Lines);

        var hero = world.Scenes.FindByTag("Player")!.Transform.Position;
        Ground.Near(new(0, 0, -5), hero, "stands");
        var path = new WalkPath();
        // The walls leave a gap of 2 m, from -1 to 1. The barrel of radius 0.7 fills all but 0.3 m
        // on either side, too little for a hero 0.8 m wide.
        Assert.Equal(PathResult.Partial, world.Paths.Find(hero, new(0, 0, 5), 1, path));
        world.Scenes.FindByName("Barrel")!.Active = false;
        Assert.Equal(PathResult.Complete, world.Paths.Find(hero, new(0, 0, 5), 1, path));
        // The meadow covers z from 6 to 10 and belongs to area 2. The mask 1 doesn't contain that
        // bit, while -1 contains them all.
        Assert.Equal(PathResult.None, world.Paths.Find(hero, new(0, 0, 9), 1, path));
        Assert.Equal(PathResult.Complete, world.Paths.Find(hero, new(0, 0, 9), -1, path));
    }
}
