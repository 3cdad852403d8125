namespace Corestone.Runtime.ObjectFilter;

/// <summary>Answers one question about a target. Content combines filters, so that choosing targets needs no code.</summary>
public interface IFilter<in T>
{
    bool IsMatching(T target);
}
