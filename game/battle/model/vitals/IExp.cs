namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a unit has learnt in this battle.</summary>
public interface IExp
{
    delegate void Changed(int diff);

    event Changed? ExpChanged;

    int Exp { get; }
}
