/*
 * Checks how JSON templates turn into scene objects: one taken into another by "from", changed by
 * "set", linked by "#" paths and copied into a world. The tests hand ContentTests.Read a
 * dictionary of file names and texts, then load or check the content and compare the objects or
 * the wording of the errors. The components named in the JSON, such as TestLimbs, TestRack and
 * TestDoor, are declared in this namespace, so a change of their fields or their Normalise changes
 * what is expected here.
 */
namespace Engine.Tests;

public class TemplateTests
{
    [Fact]
    public void SceneOfTemplatesStandsInTheWorld()
    {
        // Three layers set the same sorting order: arm leaves it alone, body sets 5 and the scene
        // sets 9 for Left. Right keeps the 5 and gets a second renderer, which "[1]" addresses.
        var content = ContentTests.Read(new()
        {
            ["templates/arm.json"] = """{ "components": [{ "type": "MeshRenderer" }], "children": [{ "name": "Hand", "position": [0, 1, 0] }] }""",
            ["templates/body.json"] = """
                { "components": [{ "type": "TestLimbs", "hand": "#Arm/Hand", "renderer": "#Arm:MeshRenderer" }],
                  "children": [{ "name": "Arm", "from": "templates/arm", "set": { ":MeshRenderer.sortingOrder": 5, "Hand.layer": 21 } }] }
                """,
            ["scenes/harbour.json"] = """
                { "objects": [
                  { "name": "Left", "from": "body", "position": [-1, 0, 0], "set": { "Arm:MeshRenderer.sortingOrder": 9, ":TestLimbs.hand": "#Right/Hat" } },
                  { "name": "Right", "from": "body", "rotation": [0, 90, 0], "children": [{ "name": "Hat" }],
                    "set": { "Arm.components": [{ "type": "MeshRenderer" }], "Arm:MeshRenderer[1].sortingOrder": 7 } } ] }
                """,
        });
        using var world = new World(new WorldSettings { Content = content });
        // Usings end in reverse order, so the world is left before it is disposed.
        using var _ = world.Enter();
        var loading = world.Scenes.Load("harbour");
        // The loop has no limit, so a load that doesn't complete hangs the test instead of failing
        // it.
        while (!loading.IsCompleted)
            world.Tick(0.01f);
        var left = world.Scenes.FindByName("Left")!.Get<TestLimbs>()!;
        var right = world.Scenes.FindByName("Right")!.Get<TestLimbs>()!;
        Assert.Equal((9, 5), (left.Renderer.SortingOrder, right.Renderer.SortingOrder));
        // "Arm.components" in a "set" adds to the components of the template instead of replacing
        // them, hence 5 from the first and 7 from the added one.
        Assert.Equal([5, 7], right.GetAllBelow<MeshRenderer>().Select(renderer => renderer.SortingOrder));
        // A path given in the scene starts at the scene's objects and may lead into a neighbour,
        // while "#Arm/Hand" from the template leads into the same copy.
        Assert.Same(right.SceneObject.Find("Hat"), left.Hand);
        Assert.Same(right.SceneObject.Find("Arm/Hand"), right.Hand);
        Assert.Equal(21, right.Hand.Layer);
        // Left stands at x = -1 without rotation and Arm has no offset, so the hand's (0, 1, 0)
        // ends up at (-1, 1, 0).
        Assert.True(left.SceneObject.Find("Arm/Hand")!.Transform.Position.Near(new Vector3(-1, 1, 0)));
    }

    [Fact]
    public void FaultOfATemplateInsideAnotherIsToldAsItsOwn()
    {
        var content = ContentTests.Read(new()
        {
            ["outer.json"] = """{ "children": [{ "name": "a", "from": "torn" }, { "name": "b", "from": "wrong" }, { "name": "c", "from": "wrong" }] }""",
            ["torn.json"] = "{\n \"layer\": }",
            ["wrong.json"] = "{\n \"components\": [{ \"type\": \"TestLimbs\", \"hand\": \"#\" }] }",
        });
        // The template "wrong" is used twice but its fault is told once, and outer.json isn't
        // blamed. A bare "#" is accepted as a link, so the missing renderer is the one fault
        // there.
        Assert.Equal(["torn.json:2: '}' is an invalid start of a value.", "wrong.json:2 components[0].renderer: is required, but nothing is set."],
            Assert.Throws<ContentException>(() => content.LoadNow<SceneObject>("outer")).Errors.Select(error => error.ToString()));
    }

    [Fact]
    public void FaultThatATemplateGetsFromOutsideNamesTheFileThatBringsIt()
    {
        var content = ContentTests.Read(new()
        {
            ["rack.json"] = """{ "components": [{ "type": "TestRack", "places": 2 }], "children": [{ "name": "Hat" }] }""",
            ["hall.json"] = """{ "children": [{ "name": "Left", "from": "rack" }, { "name": "Right", "from": "rack", "set": { ":TestRack.places": 0 } }] }""",
            ["house.json"] = """{ "objects": [{ "name": "Hall", "from": "hall" }] }""",
            ["small.json"] = """{ "components": [{ "type": "TestRack" }], "children": [{ "name": "Hat" }] }""",
            ["ship.json"] = """{ "objects": [{ "name": "Rack", "from": "small" }] }""",
        });
        // One hat fits the two places of rack.json, until hall.json sets them to 0 for Right;
        // therefore both files are named. In small.json the places are 0 by default, so the fault
        // is its own, and house.json and ship.json add no lines.
        Assert.Equal(["rack.json:1 components[0] in hall.json: 1 things for 0 places.", "small.json:1 components[0]: 1 things for 0 places."],
            content.Check().Select(error => error.ToString()));
    }

    [Fact]
    public void WiredCallsReachTheCopyOfTheirObject()
    {
        var content = ContentTests.Read(new()
        {
            ["door.json"] = """
                { "components": [{ "type": "TestDoor",
                    "opened": [{ "to": "#Inner", "call": "Say", "with": "open" }, { "to": "#Inner/Glass", "call": "Active", "with": false }],
                    "knocked": [{ "to": "#Inner:TestDoor", "call": "Hear" }, { "to": "#Inner", "call": "Shut" }] }],
                  "children": [{ "name": "Inner", "components": [{ "type": "TestDoor", "all": [] }], "children": [
                    { "name": "Glass", "components": [{ "type": "MeshRenderer" }] }, { "name": "Wood", "active": false, "components": [{ "type": "MeshRenderer" }] }] }] }
                """,
        });
        using var world = new World();
        using var _ = world.Enter();
        var template = content.LoadNow<TestDoor>("door");
        var door = world.Copy(template);
        var inner = door.SceneObject.Find("Inner")!.Get<TestDoor>()!;
        var glass = door.SceneObject.Find("Inner/Glass")!;
        // The door has no renderer of its own, so the search goes on to its children and finds the
        // glass.
        Assert.Same(glass.Get<MeshRenderer>(), door.Renderer);
        // The inactive Wood counts as well, which makes two. The authored empty list of Inner is
        // kept and not filled.
        Assert.Equal((2, 0), (door.All.Length, inner.All.Length));
        Assert.Equal((null, door), (door.Outer, inner.Outer));
        door.Opened.Invoke();
        door.Knocked.Invoke(3);
        // Hear gets the 3 that was raised, Say its text from the JSON and Shut nothing. Their
        // order in Heard is the order of the calls.
        Assert.Equal(("open3shut", false), (inner.Heard, glass.Active));
        Assert.Equal(("", true), (template.SceneObject.Find("Inner")!.Get<TestDoor>()!.Heard, template.SceneObject.Find("Inner/Glass")!.Active));
    }

    [Fact]
    public void TransformIsOfTheKindThatItsKeysBelongTo()
    {
        var content = ContentTests.Read(new()
        {
            ["card.json"] = """
                { "sizeDelta": [200, 100], "children": [
                  { "name": "Title" }, { "name": "Coin", "transform": { "type": "Transform", "position": [1, 2, 3] } } ] }
                """,
            ["hero.json"] = """{ "components": [{ "type": "NetObject" }], "children": [{ "name": "Card", "from": "card", "anchorMin": [0, 0] }] }""",
        });
        var card = content.LoadNow<SceneObject>("card");
        // The key sizeDelta makes the transform a UiRect. Title has no such key and follows its
        // parent, whereas Coin names another type itself.
        Assert.Equal(new Vector2(200, 100), Assert.IsType<UiRect>(card.Transform).SizeDelta);
        Assert.IsType<UiRect>(card.Find("Title")!.Transform);
        Assert.Equal(new Vector3(1, 2, 3), card.Find("Coin")!.Transform.LocalPosition);
        var hero = content.LoadNow<NetObject>("hero");
        // A key beside "from" goes to the transform that the template brought, so it has to fit
        // that kind.
        Assert.Equal(Vector2.Zero, ((UiRect)hero.SceneObject.Find("Card")!.Transform).AnchorMin);
        Assert.Equal(NetObject.AssetIdOf("hero"), hero.AssetId);
    }
}
