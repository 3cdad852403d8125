namespace Vortane.Core;

public interface ILootCollector;
