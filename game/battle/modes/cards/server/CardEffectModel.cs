namespace Vortane.Core.Features.Cards.Server;

/// <summary>One effect of a card; it begins at once.</summary>
public sealed class CardEffectModel : IDisposable
{
    private readonly ICardEffectActionModel _actionModel;

    public CardEffectModel(ICardEffectActionModel actionModel)
    {
        _actionModel = actionModel;
        _actionModel.Apply();
    }

    public void Dispose() => _actionModel.Dispose();
}
