namespace Vortane.Core.Battle.Shared;

/// <summary>All templates of one kind of object that clients can create.</summary>
public abstract class TemplateRoster<T>(IEnumerable<T> templates)
{
    public IReadOnlyList<T> Templates { get; } = templates.ToArray();
}
