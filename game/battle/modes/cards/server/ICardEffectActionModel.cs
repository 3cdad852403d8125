namespace Vortane.Core.Features.Cards.Server;

/// <summary>What a card does to its unit, from its beginning to its end.</summary>
public interface ICardEffectActionModel : IDisposable
{
    void Apply();
}
