namespace Vortane.Core;

/// <summary>For whom loot is.</summary>
public interface ILootCollector : INetworkIdentifiable;
