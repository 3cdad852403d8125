namespace Vortane.Core.Battle.Impact;

/// <summary>Ties units together and gives them effects for it.</summary>
public interface ILinkSpawner;
