namespace Vortane.Core.Battle.Impact;

/// <summary>What holds a unit until others free it.</summary>
public interface ITrap;
