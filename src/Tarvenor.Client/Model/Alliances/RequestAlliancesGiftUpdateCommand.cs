using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Asks whether a gift has expired.
public sealed class RequestAlliancesGiftUpdateCommand : Command
{
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public long GiftId { get; set; }

    public override void Execute()
    {
        long gift = GiftId;         // The command may serve another gift by then.
        AnswerWatch.RunWhenFree(AlliancesService, () => AlliancesService.RequestGiftUpdate(gift));
    }
}
