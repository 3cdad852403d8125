namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Written by the server, and kept between 0 and the maximum.</summary>
public interface IHealth : IReadOnlyHealth
{
    new float Health { get; set; }
}
