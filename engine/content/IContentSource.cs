namespace Engine;

/// <summary>Files of content: a folder, what has been downloaded, or texts that a test has written.</summary>
public interface IContentSource
{
    /// <summary>All of them, as paths with "/" between their parts.</summary>
    IEnumerable<string> Files { get; }

    byte[] Read(string file);
}
