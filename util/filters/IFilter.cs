namespace Corestone.Runtime.ObjectFilter;

/// <summary>A condition for targets. Content combines filters, so that choosing targets needs no code.</summary>
public interface IFilter<in T>
{
    bool IsMatching(T target);
}
