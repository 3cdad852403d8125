/*
 * Starts games and a server with content that is cut off, held back or damaged, and checks how
 * each failure ends. Where a window can still be shown, the player repairs nothing himself but
 * presses Confirm for another try; where none can, or on a server, the world ends. ContentTexts
 * puts broken text in place of single files, and the tests restore the real text from
 * GameContent.Files before the next try. MoodyServer does the same for downloads by refusing and
 * then delaying them. Expected errors are announced before the step that causes them.
 */
using System.Text;
using Engine.Tests;

namespace Vortane.Tests;

public sealed class BootTests : IDisposable
{
    /// <summary>
    /// Each test has a folder of its own, for the remote files and the cache, and deletes it with
    /// all its content.
    /// </summary>
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("vortane-download-");

    public void Dispose() => _folder.Delete(true);

    [Fact]
    public void BrokenDownloadCanBeTriedAgain()
    {
        var remote = _folder.CreateSubdirectory("remote").FullName;
        File.WriteAllText(Path.Combine(remote, "preloading.json"), """{ "type": "AssetLabel", "assets": ["supplies"] }""");
        File.WriteAllText(Path.Combine(remote, "supplies.json"), """{ "type": "AssetLabel" }""");
        ContentManifest.Write(remote);
        var server = new MoodyServer(remote);
        using var game = new TestGame(settings: new WorldSettings
        {
            Content = GameContent.Open(new ContentCache(Path.Combine(_folder.FullName, "cache"), server)),
        });
        Until(() => game.Screen is UIPolicyScreen);
        // Two errors belong to one failure: its cause, and the report that the state could not be
        // entered.
        game.ExpectError("The cable is cut.");
        game.ExpectError("An exception occured while trying to enter the state of type");
        game.Press("Accept");
        Until(() => IsShown("Error"));
        Assert.True(IsShown("Main"));

        // The connection must be back before Confirm, or the next try would fail like the first.
        server.IsCut = false;
        game.Press("Confirm");
        Until(() => IsShown("Download"));
        Assert.False(IsShown("Error") || IsShown("Main"));
        // The size of the download is known while the files are still held back, because the
        // manifest is let through at once.
        Until(() => game.World.Scenes.All<Slider>().Exists(bar => bar.Max > 0));
        // Both files together stay far below a kilobyte, so the size is in bytes. The blank in "
        // B" keeps "KB" from passing.
        Assert.EndsWith(" B", Shown("Size")!.Get<Text>()!.Content);
        server.Deliver();
        Until(() => game.Screen is UIMainScreen);

        // Gives null while any other screen is up, so IsShown is then false for every name.
        SceneObject? Shown(string name) => game.Screen is UILoadingScreen screen && screen.GetAllBelow<Transform>().Find(part => part.SceneObject.Name == name) is { } found ? found.SceneObject : null;

        bool IsShown(string name) => Shown(name) is not null;

        // Files are loaded in real time.
        void Until(Func<bool> test) => Assert.True(SpinWait.SpinUntil(() =>
        {
            // Each probe moves the game on by one tick, as nothing else does. After 60 seconds the
            // test fails with the last nine log entries, which are read only after the waiting.
            game.RunTicks(1);
            return test();
        }, TimeSpan.FromSeconds(60)), string.Join('\n', game.Log.TakeLast(9)));
    }

    /// <summary>The program reports by its exit code that it could not start.</summary>
    [Theory]
    [InlineData("configs/services/tracker.json")]
    [InlineData("screens/UIMainScreen.json")]
    public void DamagedContentIsToldAndReadAgain(string file)
    {
        // The test keeps hold of texts, so it can change what the running game reads.
        var texts = new ContentTexts { [file] = """{ "type": "Trackr""" };
        using var game = new TestGame(settings: new WorldSettings { Content = GameContent.OpenAtOnce(texts) });
        game.RunUntilScreen<UIPolicyScreen>();
        game.ExpectError(file);
        game.ExpectError("An exception occured while trying to enter the state of type");
        game.Press("Accept");
        game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content == "Vortane is damaged");
        // StartFailure holds the cause while the window is open and must have dropped it after a
        // successful try.
        var failure = game.World.Container.Resolve<StartFailure>();
        Assert.NotNull(failure.Cause);
        // The repaired file helps only if the next try reads it again and doesn't reuse the failed
        // result.
        texts[file] = Encoding.UTF8.GetString(GameContent.Files.Read(file)!);
        game.Press("Confirm");
        game.RunUntilScreen<UIMainScreen>();
        Assert.Null(failure.Cause);
    }

    [Fact]
    public void GameThatCantEvenTellOfItsDamageEnds()
    {
        // The policy screen is the first one of a new player. Without it there is no window to
        // report the damage in, so the game ends and marks the failure as untold.
        using var game = new TestGame(settings: new WorldSettings { Content = GameContent.OpenAtOnce(new ContentTexts { ["screens/UIPolicyScreen.json"] = "" }) });
        game.ExpectError("screens/UIPolicyScreen.json");
        game.ExpectError("An exception occured while trying to enter the state of type");
        game.RunUntil(() => game.World.HasEnded);
        Assert.True(game.World.Container.Resolve<StartFailure>().IsUntold);
    }

    [Fact]
    public void GameEndsIfTheNextTryFailsWhereNothingCanBeTold()
    {
        // Two files are broken, but the first try stops at the tracker and can still be told
        // about.
        var texts = new ContentTexts { ["configs/services/tracker.json"] = "", ["screens/UIAuthScreen.json"] = "" };
        var saved = SavedValues.InMemory();
        // A saved guest is led to the sign-in screen; a player without this record would go on to
        // the menu and not meet the second broken file.
        saved.Set("AuthData", Json.Write(new { AuthType = AuthType.Anonymous }));
        using var game = new TestGame(settings: new WorldSettings { Content = GameContent.OpenAtOnce(texts), Saved = saved });
        game.RunUntilScreen<UIPolicyScreen>();
        game.ExpectError("configs/services/tracker.json");
        // This error belongs to the second try, but is announced here with the others.
        game.ExpectError("screens/UIAuthScreen.json");
        game.ExpectError("An exception occured while trying to enter the state of type");
        game.Press("Accept");
        game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
        // Only the tracker is repaired, so the next try gets as far as the broken sign-in screen.
        texts["configs/services/tracker.json"] = Encoding.UTF8.GetString(GameContent.Files.Read("configs/services/tracker.json")!);
        game.Press("Confirm");
        game.RunUntil(() => game.World.HasEnded);
        Assert.True(game.World.Container.Resolve<StartFailure>().IsUntold);
    }

    /// <summary>New players see the menu for the first time after their first battle.</summary>
    [Fact]
    public void DamagedMenuIsToldAfterABattleToo()
    {
        var texts = new ContentTexts { ["scenes/main.json"] = "" };
        // With lessons the first battle comes before the menu, so the broken scene goes unnoticed
        // until the battle is left.
        using var game = new TestGame(settings: new WorldSettings { Content = GameContent.OpenAtOnce(texts) }, withLessons: true);
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntil(() => game.IsPlaying);
        game.ExpectError("scenes/main.json");
        game.ExpectError("An exception occured while trying to enter the state of type");
        game.Run(() => game.States.EnterMenuAsync().Forget());
        game.RunUntil(() => game.World.Scenes.All<UIConfirmationWindow>().Count == 1);
        texts["scenes/main.json"] = Encoding.UTF8.GetString(GameContent.Files.Read("scenes/main.json")!);
        game.Press("Confirm");
        game.RunUntilScreen<UIMainScreen>();
    }

    [Fact]
    public void ServerWithDamagedContentEnds()
    {
        var content = GameContent.OpenAtOnce(new ContentTexts { ["configs/services/tracker.json"] = "" });
        using var net = new TestNet();
        var server = new TestGame(net, new WorldSettings { Content = content }, asServer: true);
        server.ExpectError("configs/services/tracker.json");
        server.ExpectError("An exception occured while trying to enter the state of type");
        // Nobody could answer a window on a server, so the damage must end it and ask for a
        // shutdown.
        net.RunUntil(() => server.World.HasEnded);
        Assert.True(server.World.Container.Resolve<ServerManualShutdownNotifier>().IsShutdownRequired);
    }

    /// <summary>Doesn't answer at first, then holds the files back until it is told to deliver them.</summary>
    private sealed class MoodyServer(string folder) : IRemoteContent
    {
        private readonly RemoteFolder _files = new(folder);
        /// <summary>
        /// Waiting downloads go on asynchronously and not inside the call of Deliver, which would
        /// otherwise run them on the test's thread.
        /// </summary>
        private readonly TaskCompletionSource _delivery = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public bool IsCut { get; set; } = true;

        /// <summary>
        /// May be called once: a second SetResult throws. Files opened afterwards no longer wait.
        /// </summary>
        public void Deliver() => _delivery.SetResult();

        public async Task<Stream> Open(string file, CancellationToken token)
        {
            if (IsCut)
                throw new IOException("The cable is cut.");
            // The manifest is not held back, so the game can learn what there is to load before
            // any file arrives.
            if (file != ContentManifest.FileName)
                await _delivery.Task;
            return await _files.Open(file, token);
        }
    }
}
