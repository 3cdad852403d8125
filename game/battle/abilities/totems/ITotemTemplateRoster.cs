namespace Vortane.Core.Battle.Shared;

/// <summary>All totems that clients can be told to make.</summary>
public interface ITotemTemplateRoster
{
    IReadOnlyList<Totem> Templates { get; }

    /// <summary>By the asset identifier of its networked object.</summary>
    Totem? FindTemplate(uint assetId);
}
