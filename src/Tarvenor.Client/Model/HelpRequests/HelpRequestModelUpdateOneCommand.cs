using Tarvenor.Model.Players;

namespace Tarvenor.Model.HelpRequests;

/// <summary>Stores or removes one request. It is the player's own if he is the one who asks.</summary>
public sealed class HelpRequestModelUpdateOneCommand : ServerChangeCommand
{
    [Inject] public HelpRequestsModel Model { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public Resp.HelpRequest HelpRequest { get; set; }

    protected override void Save()
    {
        if (PlayerModel.PlayerInfo is { } player) Model.Update(HelpRequest, incoming: HelpRequest.requester?.id != player.id);
    }

    protected override void Delete() => Model.Remove(HelpRequest, notify: true);
}
