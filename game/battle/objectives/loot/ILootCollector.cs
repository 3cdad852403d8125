namespace Vortane.Core;

/// <summary>A unit that loot can be meant for.</summary>
public interface ILootCollector : INetworkIdentifiable;
