namespace Engine;

/// <summary>Content is at fault. It tells everything that is wrong in the file that was asked for and in those that came with it.</summary>
public sealed class ContentException(IReadOnlyList<ContentError> errors) : Exception(string.Join('\n', errors))
{
    public IReadOnlyList<ContentError> Errors { get; } = errors;
}
