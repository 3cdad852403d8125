namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>All traps that clients can create.</summary>
public interface ITrapTemplateRoster
{
    IReadOnlyList<Trap> Templates { get; }

    /// <summary>By the asset identifier of its networked object.</summary>
    Trap? FindTemplate(uint assetId);
}
