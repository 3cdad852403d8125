/*
 * Loads a camera provider with one of four rules and checks which camera it hands out. A rule
 * searches by main tag, by tag or by name, or waits for a camera given by SetCamera. Cameras are
 * added to the same world, before or after the provider is first asked.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class CameraProviderTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("Main", "main")]
    [InlineData("Tag", "side")]
    [InlineData("Name", "side")]
    [InlineData("Method", null)]
    public void CameraByRule(string rule, string? expected)
    {
        AddCamera("main", Camera.MainTag);
        AddCamera("side", "Side");
        Assert.Equal(expected, Load(rule).Camera?.SceneObject.Name);
    }

    [Fact]
    public void CameraIsSoughtAgainWhenItIsGone()
    {
        var provider = Load("Tag");
        Assert.Null(provider.Camera);
        var first = AddCamera("first", "Side");
        // The null from before was not kept, so the provider searches again and finds the
        // newcomer.
        Assert.Same(first, provider.Camera);
        var second = AddCamera("second", "Side");
        Assert.Same(first, provider.Camera);
        // The old provider holds on to its find, but a new one meets two cameras with the same tag
        // and refuses to choose.
        Assert.Throws<InvalidOperationException>(() => Load("Tag").Camera);
        first.SceneObject.Destroy();
        // The tick lets the destruction take effect. Afterwards a single match is left.
        _world.Tick(0.1f);
        Assert.Same(second, provider.Camera);
    }

    [Theory]
    [InlineData("Method", true)]
    [InlineData("Main", false)]
    public void GivenCameraCountsOnlyByItsRule(string rule, bool counts)
    {
        var camera = AddCamera("given", "");
        var provider = Load(rule);
        provider.SetCamera(camera);
        Assert.Equal(counts, provider.Camera == camera);
    }

    private Camera AddCamera(string name, string tag) => new SceneObject(_world, name) { Tag = tag }.Add<Camera>();

    /// <summary>
    /// Tag and name are filled in for each rule, so only providingType decides which of them
    /// counts.
    /// </summary>
    private CameraProvider Load(string rule) => _world.Stand<CameraProvider>($$"""
        { "components": [ { "type": "CameraProvider", "providingType": "{{rule}}", "cameraObjectTag": "Side", "cameraObjectName": "side" } ] }
        """);
}
