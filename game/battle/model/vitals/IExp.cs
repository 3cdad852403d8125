namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The experience that a unit has gained in this battle.</summary>
public interface IExp
{
    delegate void Changed(int diff);

    event Changed? ExpChanged;

    int Exp { get; }
}
