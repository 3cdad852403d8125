namespace Vortane.Core.Battle.Shared;

/// <summary>All totems that clients can create.</summary>
public interface ITotemTemplateRoster
{
    IReadOnlyList<Totem> Templates { get; }

    /// <summary>By the asset identifier of its networked object.</summary>
    Totem? FindTemplate(uint assetId);
}
