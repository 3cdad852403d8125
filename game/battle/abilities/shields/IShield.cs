namespace Vortane.Core.Battle.Impact;

/// <summary>A barrier that stops the bullets of one side.</summary>
public interface IShield;
