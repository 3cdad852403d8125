namespace Vortane.Core.Features.Cards.Server;

/// <summary>A card at one stack level, with all that it does.</summary>
public sealed class CardModel : IDisposable
{
    private readonly Log _logger;
    private readonly string _logTag;
    private readonly CardEffectModel[] _effectModels;

    /// <param name="createEffects">If one of them fails, the effects before it are removed again.</param>
    public CardModel(Log logger, UsedCardData cardData, IEnumerable<Func<CardEffectModel>> createEffects)
    {
        _logger = logger;
        _logTag = $"{nameof(CardModel)} {cardData}";
        var models = new List<CardEffectModel>();
        try
        {
            foreach (var create in createEffects)
                models.Add(create());
        }
        catch
        {
            models.ForEach(model => model.Dispose());
            throw;
        }

        _effectModels = [.. models];
        _logger.Info("Applied", _logTag);
    }

    public void Dispose()
    {
        foreach (var model in _effectModels)
            model.Dispose();
        _logger.Info("Disposed", _logTag);
    }
}
