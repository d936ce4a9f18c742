namespace Tarvenor.Model.TargetedOffers;

/// Stores the offers that have arrived.
public sealed class TargetedOfferDataReceivedCommand : Command
{
    [Inject] public List<Resp.PersonalOfferData> TargetedOffers { get; set; }
    [Inject] public TargetedOfferModel TargetedOfferModel { get; set; }

    public override void Execute() => TargetedOfferModel.Update(TargetedOffers);
}
