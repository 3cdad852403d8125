/*
 * Loads and unloads scenes through the ISceneLoader that the installers put into the world's
 * container. The loader remembers which scene a reference loaded, so the same reference unloads
 * it. The tests look at the scenes present and at the world's log, which stays empty when an
 * unload finds its scene.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class SceneLoaderTests : IDisposable
{
    private static readonly SceneAssetReference Menu = new("menu"), Harbour = new("harbour"), Missing = new("missing");

    /// <summary>
    /// Only menu and harbour have texts, so loading "missing" fails with a ContentException.
    /// </summary>
    private readonly World _world = new(new WorldSettings
    {
        Content = new Content([new ContentTexts
        {
            ["menu.json"] = """{ "objects": [ { "name": "Menu" } ] }""",
            ["harbour.json"] = """{ "objects": [ { "name": "Harbour" } ] }""",
        }]),
    });
    private readonly ISceneLoader _loader;

    public SceneLoaderTests()
    {
        _world.Container.Install<LoggingInstaller>();
        _world.Container.Install<ScenesInstaller>();
        _loader = _world.Container.Resolve<ISceneLoader>();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public async Task ReferenceUnloadsWhatItLoaded()
    {
        await _world.Run(() => _loader.LoadSceneAsync(Menu, SceneLoad.Single, true));
        await _world.Run(() => _loader.LoadSceneAsync(Harbour, SceneLoad.Additive, false));
        // Harbour was loaded beside the menu with false as its last argument, so the menu stays
        // active.
        Assert.Equal(("menu", true), (_world.Scenes.Active?.Name, _world.Scenes.FindByName("Harbour").Exists()));
        await _world.Run(() => _loader.UnloadSceneAsync(Harbour));
        Assert.False(_world.Scenes.FindByName("Harbour").Exists());
        Assert.Empty(_world.Log.Lines);
        // The reference has lost its scene by now, so a second unload logs one line and does not
        // throw.
        await _world.Run(() => _loader.UnloadSceneAsync(Harbour));
        Assert.Contains("Scene instance for 'harbour' not found.", _world.Log.Lines.Single());
    }

    [Fact]
    public async Task FailedLoadChangesNothing()
    {
        await _world.Run(() => _loader.LoadSceneAsync(Menu, SceneLoad.Single, true));
        await Assert.ThrowsAsync<ContentException>(() => _world.Run(() => _loader.LoadSceneAsync(Missing, SceneLoad.Single, true)));
        Assert.True(_world.Scenes.FindByName("Menu").Exists());
        // A Single load that fails leaves the menu in place, and its reference still unloads it
        // without a log line.
        await _world.Run(() => _loader.UnloadSceneAsync(Menu));
        Assert.Empty(_world.Log.Lines);
    }
}
