/*
 * Hands the received list to TargetedOfferModel.Update, which replaces the stored offers and
 * announces the change even for an empty list.
 */
namespace Tarvenor.Model.TargetedOffers;

/// <summary>Stores the offers that have arrived.</summary>
public sealed class TargetedOfferDataReceivedCommand : Command
{
    [Inject] public List<Resp.PersonalOfferData> TargetedOffers { get; set; }
    [Inject] public TargetedOfferModel TargetedOfferModel { get; set; }

    public override void Execute() => TargetedOfferModel.Update(TargetedOffers);
}
