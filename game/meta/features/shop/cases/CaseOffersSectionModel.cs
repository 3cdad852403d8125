/*
 * Holds the cases, which readers see only through the interface without setters.
 */
namespace Vortane.Meta.Features.Shop;

public interface ICaseOffersSectionModel : IOffersSectionModel<ICaseOfferModel>;

public sealed class CaseOffersSectionModel : OffersSectionModel<CaseOfferModel, ICaseOfferModel>, ICaseOffersSectionModel;
