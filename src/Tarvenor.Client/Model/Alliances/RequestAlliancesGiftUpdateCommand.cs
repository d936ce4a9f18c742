namespace Tarvenor.Model.Alliances;

/// Asks whether a gift has expired.
public sealed class RequestAlliancesGiftUpdateCommand : Command
{
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public long GiftId { get; set; }

    public override void Execute() => AlliancesService.RequestGiftUpdate(GiftId);
}
