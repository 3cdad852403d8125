namespace Vortane.Core.Battle.Shared;

/// <summary>All mines that clients can be told to make.</summary>
public interface IMineTemplateRoster
{
    IReadOnlyList<Mine> Templates { get; }
}
