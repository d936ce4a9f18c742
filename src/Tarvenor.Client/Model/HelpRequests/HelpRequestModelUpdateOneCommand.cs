using Tarvenor.Model.Players;
using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// Stores or removes one request. It is the player's own if he is the one who asks.
public sealed class HelpRequestModelUpdateOneCommand : Command
{
    [Inject] public HelpRequestsModel Model { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public Resp.HelpRequest HelpRequest { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Remove(HelpRequest, notify: true);
        else if (PlayerModel.PlayerInfo is { } player) Model.Update(HelpRequest, incoming: HelpRequest.requester?.id != player.id);
    }
}
