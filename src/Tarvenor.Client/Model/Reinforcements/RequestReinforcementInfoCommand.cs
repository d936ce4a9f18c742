using Tarvenor.Frame.Application;
using Tarvenor.Net;

namespace Tarvenor.Model.Reinforcements;

/// <summary>Asks the server about a player's city. The loading indicator is shown until the answer has come or failed.</summary>
public sealed class RequestReinforcementInfoCommand : Command
{
    [Inject] public int PlayerId { get; set; }
    [Inject] public IReinforcementsService Service { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public ShowLoadingIndicatorSignal LoadingIndicatorSignal { get; set; }

    public override void Execute()
    {
        ShowIndicator(true);
        AnswerWatch.Run<Resp.ReinforcementInfo>(
            ReinforcementsService.SERVICE_NAME, () => Service.RequestReinforcementInfo(PlayerId), _ => ShowIndicator(false), _ => ShowIndicator(false));
    }

    void ShowIndicator(bool show) => LoadingIndicatorSignal.Dispatch(show, IndicatorHandleType.Reinforcement);
}
