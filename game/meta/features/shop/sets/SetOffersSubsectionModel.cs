/*
 * Run-time model of one group of sets, built on the refreshed section model and shown to callers
 * through its interface.
 */
namespace Vortane.Meta.Features.Shop;

public interface ISetOffersSubsectionModel : IOffersSectionModel<ISetOfferModel>
{
    DateTime UpdateTime { get; set; }
}

public sealed class SetOffersSubsectionModel : RefreshedOffersSectionModel<SetOfferModel, ISetOfferModel>, ISetOffersSubsectionModel;
