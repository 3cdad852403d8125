/*
 * Checks walks through a scene tree, links from authored data to scene objects, and a position
 * that outlives its object. The constructor builds the same tree in a new world for each test: R
 * holds A and B, and A holds A1. The tests change that tree freely, because Dispose discards the
 * world afterwards.
 */
using Engine;

namespace Corestone.Runtime.Tests;

public sealed class SceneTests : IDisposable
{
    private readonly World _world = new();
    private readonly SceneObject _root, _a, _a1, _b;

    public SceneTests()
    {
        _root = new SceneObject(_world, "R");
        _a = new SceneObject(_world, "A", _root);
        _a1 = new SceneObject(_world, "A1", _a);
        _b = new SceneObject(_world, "B", _root);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void TreeIsWalkedInItsOrder()
    {
        var root = _root.Transform;
        // Children come before their parent, so A1 precedes A.
        Assert.Equal("A1 A B", Names(root.GetAllChildren()));
        Assert.Equal("A B", Names(root.GetDirectChildren()));
        // An inactive object hides its whole branch: A1 is missing too.
        _a.Active = false;
        Assert.Equal("B", Names(root.GetAllChildren(onlyActive: true)));
        // Level 1 is the parent and 2 the grandparent; going past the root gives null, whereas a
        // negative level throws.
        Assert.Equal([_a, _root, null], new[] { 1, 2, 3 }.Select(level => _a1.Transform.GetRecursiveParent(level)?.SceneObject));
        Assert.Throws<ArgumentOutOfRangeException>(() => root.GetRecursiveParent(-1));
        Assert.Equal((_a1.Transform, null), (root.FindRecursively("A1"), root.FindRecursively(" ")));
        Assert.Equal([_a1.Add<Body>(), _b.Add<Body>()], _root.FindObjectsOfType<Body>());

        static string Names(IEnumerable<Transform> transforms) => string.Join(' ', transforms.Select(transform => transform.SceneObject.Name));
    }

    /// <summary>
    /// "#Own" leads to an object inside the asset itself. A relative path starts below the
    /// resolver's root, an absolute one with the root's own name, so "X/B" finds nothing under R.
    /// </summary>
    [Theory]
    [InlineData("""{ "type": "SceneLink", "object": "#Own" }""", "Own")]
    [InlineData("""{ "type": "ScenePath", "path": { "type": "Relative", "path": "A/A1" } }""", "A1")]
    [InlineData("""{ "type": "ScenePath", "path": { "type": "Relative", "path": "A/X" } }""", null)]
    [InlineData("""{ "type": "ScenePath", "path": { "type": "Absolute", "path": "R/B" } }""", "B")]
    [InlineData("""{ "type": "ScenePath", "path": { "type": "Absolute", "path": "X/B" } }""", null)]
    public void LinkLeadsToItsObject(string link, string? expected)
    {
        var content = new Content([new ContentTexts
        {
            ["effect.json"] = $$"""{ "components": [ { "type": "LinkHolder", "link": {{link}} } ], "children": [ { "name": "Own" } ] }""",
        }], typeof(ObjectLink).Assembly, typeof(SceneTests).Assembly);
        var holder = _world.Copy(content.LoadNow<LinkHolder>("effect"));
        Assert.Equal(expected, new ObjectLinkResolver(_root).Resolve(holder.Link)?.Name);
    }

    [Fact]
    public void PlaceOfWhatIsGoneIsTheLastOneSeen()
    {
        // The provider is made at (1, 1, 1) and read at (2, 2, 2) while the object exists. The
        // second value has to survive the destruction, not the first.
        _a.Transform.Position = Vector3.One;
        var provider = new DynamicPositionProvider(_a.Transform);
        _a.Transform.Position = new Vector3(2);
        Assert.Equal(new Vector3(2), provider.Position);
        _a.Destroy();
        _world.Tick(0.1f);
        Assert.Equal(new Vector3(2), provider.Position);
    }

    private sealed class LinkHolder : SceneComponent
    {
        [Authored] public ObjectLink Link = new();
    }
}
