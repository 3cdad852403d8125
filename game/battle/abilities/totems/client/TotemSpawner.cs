namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class TotemSpawner(ObjectCollectionRepository<ITotem> totemCollections, ITotemTemplateRoster templateRoster, TotemFactory factory)
    : BattleObjectSpawner<ITotem, Totem>(totemCollections, templateRoster.Templates, factory);
