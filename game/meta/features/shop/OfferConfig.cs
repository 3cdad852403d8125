namespace Vortane.Meta.Features.Shop;

/// <inheritdoc cref="IOfferModel"/>
public abstract class OfferConfig : ScriptableConfig;
