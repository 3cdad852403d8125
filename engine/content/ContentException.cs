namespace Engine;

/// <summary>Content can't be loaded. Lists all errors in the requested file and in the files it refers to.</summary>
public sealed class ContentException(IReadOnlyList<ContentError> errors) : Exception(string.Join('\n', errors))
{
    public IReadOnlyList<ContentError> Errors { get; } = errors;
}
