/*
 * Answers a request for reinforcement info offline: the same limit of 80 is set for whichever
 * player is asked, and the info goes into the model before the promise returns that same object.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Reinforcements;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Lets every ally's city take some troops.</summary>
sealed class SampleReinforcementsService : FakeService, IReinforcementsService
{
    [Inject] public ReinforcementsModel Model { get; set; }

    public override string ServiceName => ReinforcementsService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public Promise<Resp.ReinforcementInfo> RequestReinforcementInfo(int playerId)
    {
        var info = new Resp.ReinforcementInfo { playerId = playerId, capacityLimit = 80 };
        Model.Update(info);
        return Answer(info);
    }
}
