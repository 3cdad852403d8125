/*
 * Lists the cases in the order in which the model keeps them.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersSectionConfig : Asset
{
    [field: Authored] public CaseOfferConfig[] Offers { get; init; } = [];
}
