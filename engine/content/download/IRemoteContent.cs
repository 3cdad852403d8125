namespace Engine;

/// <summary>Where content is downloaded from. Nothing that comes from there is trusted.</summary>
public interface IRemoteContent
{
    /// <param name="file">A path of the manifest, or <see cref="ContentManifest.FileName"/> itself.</param>
    Task<Stream> Open(string file, CancellationToken token);
}
