/*
 * Reports a confirmed offer: it fixes the event key, while OfferEventData fills the parameters.
 */
namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data.OfferData;

public sealed class OfferConfirmedEventData(string offerId, int arenaId, int waveNumber) : OfferEventData(offerId, arenaId, waveNumber)
{
    public override string Key => "offer.confirmed";
}
