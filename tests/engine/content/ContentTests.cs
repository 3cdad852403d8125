namespace Engine.Tests;

public class ContentTests
{
    [Fact]
    public void FilesReferToEachOtherInCircles()
    {
        var content = Read(new()
        {
            ["units/bandit.json"] = """
                {
                  "type": "TestUnit", // who
                  "health": 7.5, "kind": "Boss", "places": ["Sea", "Air"], "color": "#FF0000", "size": [1, 2, 3], "range": [2, 5],
                  "rival": "sniper", "body": "templates/body", "renderer": "templates/body:MeshRenderer",
                  "bonus": { "type": "TestHealing", "points": 3 },
                  "counts": { "Boss": 2 }, "slow": { "min": 1 }, "rise": [[0, 1], [2, 3]], "later": "bandit",
                }
                """,
            ["units/sniper.json"] = """{ "type": "TestUnit", "rival": "units/bandit" }""",
            ["templates/body.json"] = """{ "components": [{ "type": "MeshRenderer", "sortingOrder": 4, "on": false }] }""",
        });

        var bandit = content.LoadNow<TestUnit>("bandit");
        Assert.Equal((7.5f, TestKind.Boss, TestPlaces.Sea | TestPlaces.Air), (bandit.Health, bandit.Kind, bandit.Places));
        Assert.Equal((new Color(1, 0, 0), new Vector3(1, 2, 3), new TestRange(2, 5), new TestRange(1, 0)), (bandit.Color, bandit.Size, bandit.Range, bandit.Slow));
        Assert.Same(bandit, bandit.Rival!.Rival);
        Assert.Equal(("body", 4, false), (bandit.Body!.Name, bandit.Renderer!.SortingOrder, bandit.Renderer.SwitchedOn));
        Assert.Same(bandit.Body, bandit.Renderer.SceneObject);
        Assert.Equal(3, Assert.IsType<TestHealing>(bandit.Bonus).Points);
        Assert.Equal((2, 2f, "units/bandit"), (bandit.Counts[TestKind.Boss], bandit.Rise!.At(1), bandit.Later!.Address));
        Assert.Same(bandit, bandit.Later.LoadNow(content));
    }

    [Fact]
    public void SceneOfTemplatesStandsInTheWorld()
    {
        var content = Read(new()
        {
            ["templates/arm.json"] = """{ "components": [{ "type": "MeshRenderer" }], "children": [{ "name": "Hand", "position": [0, 1, 0] }] }""",
            ["templates/body.json"] = """
                { "components": [{ "type": "TestLimbs", "hand": "#Arm/Hand", "renderer": "#Arm:MeshRenderer" }],
                  "children": [{ "name": "Arm", "from": "templates/arm", "set": { ":MeshRenderer.sortingOrder": 5, "Hand.layer": 21 } }] }
                """,
            ["scenes/harbour.json"] = """
                { "objects": [
                  { "name": "Left", "from": "body", "position": [-1, 0, 0], "set": { "Arm:MeshRenderer.sortingOrder": 9 } },
                  { "name": "Right", "from": "body", "rotation": [0, 90, 0], "children": [{ "name": "Hat" }] } ] }
                """,
        });
        using var world = new World(new WorldSettings { Content = content });
        using var _ = world.Enter();
        var loading = world.Scenes.Load("harbour");
        while (!loading.IsCompleted)
            world.Tick(0.01f);
        var left = world.Scenes.FindByName("Left")!;
        var right = world.Scenes.FindByName("Right")!;
        Assert.Equal((9, 5), (left.Get<TestLimbs>()!.Renderer.SortingOrder, right.Get<TestLimbs>()!.Renderer.SortingOrder));
        Assert.Same(left.Find("Arm/Hand"), left.Get<TestLimbs>()!.Hand);
        Assert.Equal(21, left.Get<TestLimbs>()!.Hand.Layer);
        Assert.True(right.Find("Arm/Hand")!.Transform.Position.Near(new Vector3(0, 1, 0)));
        Assert.NotNull(right.Find("Hat"));
    }

    internal static Content Read(ContentTexts texts) => new([texts], typeof(ContentTests).Assembly);
}
