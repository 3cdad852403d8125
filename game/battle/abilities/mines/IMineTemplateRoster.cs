namespace Vortane.Core.Battle.Shared;

/// <summary>All mines that clients can create.</summary>
public interface IMineTemplateRoster
{
    IReadOnlyList<Mine> Templates { get; }
}
