namespace Engine;

/// <summary>A folder with a manifest that stands in for a content server.</summary>
public sealed class RemoteFolder(string folder) : IRemoteContent
{
    public Task<Stream> Open(string file, CancellationToken token) =>
        Task.FromResult<Stream>(File.OpenRead(Path.Combine(folder, file)));
}
