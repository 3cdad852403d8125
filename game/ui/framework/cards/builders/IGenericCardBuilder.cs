namespace Vortane.Core.UI.Cards.Common.Builders;

/// <summary>Fills one part of a generic card.</summary>
public interface IGenericCardBuilder
{
    void Build(ICardData data);
}
