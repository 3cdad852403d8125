/*
 * Checks downloading content into a cache with two folders on disk, one playing the server and one
 * the cache. The constructor fills the server's folder and writes its manifest; Open then builds a
 * Content over a ContentCache. Every call of Open stands for a new start of the game, as the
 * instances share nothing but the folders. Files put on the server after the manifest was written
 * no longer match it, which some tests want and others mend by writing it again.
 */
namespace Engine.Tests;

public sealed class DownloadTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("vortane-content-");

    private string Remote => Path.Combine(_folder.FullName, "remote");

    private string Cache => Path.Combine(_folder.FullName, "cache");

    /// <summary>
    /// Runs anew for each test case, as xUnit makes an instance for each. The label names just the
    /// units: sniper is reached through bandit's rival, and other.json is needed by nobody.
    /// </summary>
    public DownloadTests()
    {
        Put("units/bandit.json", """{ "type": "TestUnit", "rival": "sniper" }""");
        Put("foes/sniper.json", """{ "type": "TestUnit" }""");
        Put("foes/other.json", """{ "type": "TestUnit", "health": 99 }""");
        Put("preloading.json", """{ "type": "AssetLabel", "assets": ["units/*"] }""");
        // Must come after the files, since it describes what lies in the folder.
        ContentManifest.Write(Remote, typeof(DownloadTests).Assembly);
    }

    [Fact]
    public async Task LabelIsDownloadedOnceWithAllThatItNeeds()
    {
        var content = Open(new RemoteFolder(Remote));
        // Three of the four files count; foes/other.json is left out because nothing leads to it.
        var size = new[] { "preloading.json", "units/bandit.json", "foes/sniper.json" }.Sum(file => new FileInfo(Path.Combine(Remote, file)).Length);
        Assert.Equal(size, await content.DownloadSize("preloading"));
        // Asking for the size brings no files, so loading still fails.
        Assert.Throws<ContentException>(() => content.LoadNow<TestUnit>("bandit"));
        var download = content.Download("preloading");
        await download;
        Assert.Equal((size, size, true), (download.Total, download.Done, download.IsFinished));
        Assert.Equal(0, await content.DownloadSize("preloading"));
        Assert.Equal("sniper", Assert.Single(await content.LoadLabel<TestUnit>("preloading")).Rival!.Name);

        // The next start works without the server; a file changed there is noticed at once, one damaged here when it is read.
        var offline = Open(new Broken());
        Assert.Equal("sniper", offline.LoadNow<TestUnit>("bandit").Rival!.Name);
        // Loading is served from the cache, but the size has to ask the server and passes on its
        // failure.
        await Assert.ThrowsAsync<IOException>(() => offline.DownloadSize("preloading"));
        Put("foes/sniper.json", """{ "type": "TestUnit", "health": 5 }""");
        ContentManifest.Write(Remote, typeof(DownloadTests).Assembly);
        var later = Open(new RemoteFolder(Remote));
        // Bandit and the label are unchanged and stay in the cache, so just the new sniper is due.
        Assert.Equal(new FileInfo(Path.Combine(Remote, "foes/sniper.json")).Length, await later.DownloadSize("preloading"));
        await later.Download("preloading");
        // The file is found by its text, so the test needn't know how the cache names it.
        // Replacing 5 by 6 keeps the length, so the size can't give the damage away.
        foreach (var file in Directory.GetFiles(Cache).Where(file => File.ReadAllText(file).Contains("\"health\": 5")))
            File.WriteAllText(file, File.ReadAllText(file).Replace('5', '6'));
        Assert.Contains("damaged", Assert.Throws<ContentException>(() => later.LoadNow<TestUnit>("bandit")).Message);
        // After the failed read the damaged file counts as missing and can be downloaded again.
        Assert.NotEqual(0, await later.DownloadSize("preloading"));
    }

    [Theory]
    [InlineData("another content of the same size", "\"TestUnit\"", "\"TestUnot\"")]
    [InlineData("more than was announced", "}", "}          ")]
    [InlineData("less than was announced", " }", "")]
    public async Task FileThatIsNotAsAnnouncedIsNeverKept(string why, string from, string to)
    {
        var content = Open(new RemoteFolder(Remote));
        // Asked before the file changes, and the manifest isn't written again, so the old
        // announcement meets the new file.
        var size = await content.DownloadSize("units/*");
        Put("units/bandit.json", File.ReadAllText(Path.Combine(Remote, "units/bandit.json")).Replace(from, to));
        var download = content.Download("units/*");
        await Assert.ThrowsAsync<InvalidDataException>(() => download.End);
        // The full size is still due, so nothing of the failed download was kept.
        Assert.True(size == await content.DownloadSize("units/*"), why);
        Assert.Throws<ContentException>(() => content.LoadNow<TestUnit>("bandit"));
    }

    /// <summary>
    /// The cases are names that lead out of the folder, a hash that is itself a path, a size of
    /// almost 100 billion bytes, an entry that is null and text that isn't JSON.
    /// </summary>
    [Theory]
    [InlineData("""{"Files":{"../../evil.json":{"Bytes":1,"Hash":"HASH","Needs":[]}}}""")]
    [InlineData("""{"Files":{"/etc/passwd":{"Bytes":1,"Hash":"HASH","Needs":[]}}}""")]
    [InlineData("""{"Files":{"c:/x.json":{"Bytes":1,"Hash":"HASH","Needs":[]}}}""")]
    [InlineData("""{"Files":{"x.json":{"Bytes":1,"Hash":"../../../../../../../../../../../../../../../../../../../../../../ab","Needs":[]}}}""")]
    [InlineData("""{"Files":{"x.json":{"Bytes":99999999999,"Hash":"HASH","Needs":[]}}}""")]
    [InlineData("""{"Files":{"x.json":null}}""")]
    [InlineData("nothing of the kind")]
    public async Task ManifestThatCouldDoHarmIsRefused(string manifest)
    {
        // HASH becomes 64 letters, so that a case fails for its own fault and not for a malformed
        // hash.
        Put(ContentManifest.FileName, manifest.Replace("HASH", new string('a', 64)));
        await Assert.ThrowsAsync<InvalidDataException>(() => Open(new RemoteFolder(Remote)).DownloadSize("preloading"));
        // Without a server the addresses can come from the cache alone, so none means that the
        // refused manifest wasn't stored.
        Assert.Empty(Open(new Broken()).Addresses);
    }

    public void Dispose() => _folder.Delete(true);

    private Content Open(IRemoteContent remote) => new([new ContentCache(Cache, remote)], typeof(DownloadTests).Assembly);

    private void Put(string file, string text)
    {
        var path = Path.Combine(Remote, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private sealed class Broken : IRemoteContent
    {
        /// <summary>
        /// Fails through the task and not by throwing at once, so the error appears where the task
        /// is awaited.
        /// </summary>
        public Task<Stream> Open(string file, CancellationToken token) => Task.FromException<Stream>(new IOException("No connection."));
    }
}
