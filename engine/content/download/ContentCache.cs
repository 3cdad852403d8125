using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Content that is downloaded when it is needed and kept in a folder. There, each file is named after its hash, so no
/// name from outside ever becomes a path. The hash is checked whenever a file is read.
/// </summary>
public sealed class ContentCache : IContentSource
{
    private readonly string _folder;
    private readonly IRemoteContent _remote;
    private readonly SemaphoreSlim _oneAtATime = new(1);
    private ContentManifest _manifest = new([]);

    public ContentCache(string folder, IRemoteContent remote)
    {
        _folder = folder;
        _remote = remote;
        Directory.CreateDirectory(folder);
        // What was downloaded earlier also works without a connection.
        try
        {
            if (File.Exists(PathOf(ContentManifest.FileName)))
                _manifest = ContentManifest.Read(File.ReadAllText(PathOf(ContentManifest.FileName)));
        }
        catch (InvalidDataException)
        {
            // The manifest on this device is damaged. The next request for the size of a download replaces it.
            File.Delete(PathOf(ContentManifest.FileName));
        }
    }

    public IEnumerable<string> Files => _manifest.Files.Keys;

    public byte[] Read(string file)
    {
        if (!_manifest.Files.TryGetValue(file, out var entry) || !IsHere(entry))
            throw new IOException("has not been downloaded yet. Download a label that includes it first.");
        var path = PathOf(entry.Hash);
        var bytes = File.ReadAllBytes(path);
        if (Convert.ToHexStringLower(SHA256.HashData(bytes)) == entry.Hash)
            return bytes;
        File.Delete(path);
        throw new IOException("was damaged on this device. Download it again.");
    }

    /// <summary>Downloads the manifest. True if it has changed.</summary>
    internal async Task<bool> Refresh(CancellationToken token)
    {
        await _oneAtATime.WaitAsync(token).ConfigureAwait(false);
        try
        {
            await using var stream = await _remote.Open(ContentManifest.FileName, token).ConfigureAwait(false);
            var part = PathOf(ContentManifest.FileName + ".part");
            await Save(stream, part, ContentManifest.LargestManifest, null, token).ConfigureAwait(false);
            var text = await File.ReadAllTextAsync(part, token).ConfigureAwait(false);
            if (File.Exists(PathOf(ContentManifest.FileName)) && text == await File.ReadAllTextAsync(PathOf(ContentManifest.FileName), token).ConfigureAwait(false))
                return false;
            _manifest = ContentManifest.Read(text);
            File.Move(part, PathOf(ContentManifest.FileName), true);
            DeleteForgotten();
            return true;
        }
        finally
        {
            _oneAtATime.Release();
        }
    }

    /// <summary>The files that still have to be downloaded for these files and everything they refer to.</summary>
    internal List<ContentManifest.Entry> Missing(IEnumerable<string> files) => [.. _manifest.With(files).Where(entry => !IsHere(entry)).DistinctBy(entry => entry.Hash)];

    internal async Task Fetch(List<ContentManifest.Entry> entries, Action<int> received, CancellationToken token)
    {
        await _oneAtATime.WaitAsync(token).ConfigureAwait(false);
        try
        {
            var names = _manifest.Files.ToLookup(pair => pair.Value.Hash, pair => pair.Key);
            foreach (var entry in entries)
            {
                var name = names[entry.Hash].First();
                await using var stream = await _remote.Open(name, token).ConfigureAwait(false);
                var part = PathOf(entry.Hash + ".part");
                var hash = await Save(stream, part, entry.Bytes, received, token).ConfigureAwait(false);
                if (hash != entry.Hash)
                    throw new InvalidDataException($"{name} did not arrive as its manifest describes it. Download it again.");
                File.Move(part, PathOf(entry.Hash), true);
            }
        }
        finally
        {
            _oneAtATime.Release();
        }
    }

    /// <summary>Writes what arrives, but no more than <paramref name="most"/> bytes, and returns its hash.</summary>
    private static async Task<string> Save(Stream from, string path, long most, Action<int>? received, CancellationToken token)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        await using var to = File.Create(path);
        var buffer = new byte[64 << 10];
        for (var total = 0L; ;)
        {
            var count = await from.ReadAsync(buffer, token).ConfigureAwait(false);
            if (count == 0)
                return Convert.ToHexStringLower(hash.GetHashAndReset());
            total += count;
            if (total > most)
                throw new InvalidDataException($"A download is larger than the {most} bytes that it should have.");
            hash.AppendData(buffer, 0, count);
            await to.WriteAsync(buffer.AsMemory(0, count), token).ConfigureAwait(false);
            received?.Invoke(count);
        }
    }

    private void DeleteForgotten()
    {
        var known = _manifest.Files.Values.Select(entry => entry.Hash).ToHashSet();
        foreach (var path in Directory.EnumerateFiles(_folder))
        {
            if (Path.GetFileName(path) is not ContentManifest.FileName and var name && !known.Contains(name))
                File.Delete(path);
        }
    }

    private bool IsHere(ContentManifest.Entry entry) => new FileInfo(PathOf(entry.Hash)) is { Exists: true } file && file.Length == entry.Bytes;

    private string PathOf(string name) => Path.Combine(_folder, name);
}
