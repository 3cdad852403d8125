/*
 * Run-time model of the silver offers, built on the refreshed section model.
 */
namespace Vortane.Meta.Features.Shop;

public interface ISilverOffersSectionModel : IOffersSectionModel<ISilverOfferModel>;

public sealed class SilverOffersSectionModel : RefreshedOffersSectionModel<SilverOfferModel, ISilverOfferModel>, ISilverOffersSectionModel;
