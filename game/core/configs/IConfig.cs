namespace Vortane.Infrastructure;

/// <summary>Data of the game that is looked up, stored and sent by its identifier.</summary>
public interface IConfig : IIdentifiable<string>;
