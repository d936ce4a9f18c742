/*
 * Receives the player's data and title lists from the server and turns each into a signal.
 * HandleResponse picks the signal by the type of the response, and the commands and models behind
 * the signals do the storing. Data that answers a request also resolves the promise of that
 * request.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// <summary>Passes on the player's own data, and requests titles.</summary>
public sealed class PlayerService : TvService, IPlayerService
{
    /// <summary>
    /// Names the same three types that HandleResponse distinguishes; keep the two in step.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Shr.PlayerInfo), typeof(Shr.PlayerPower), typeof(Resp.PlayerTitleList)];

    [Inject] public PlayerServicePlayerInfoChangedSignal PlayerInfoChangedSignal { get; set; }
    [Inject] public PlayerServicePlayerPowerChangedSignal PlayerPowerChangedSignal { get; set; }
    [Inject] public ResponseAssignedPlayerTitleListSignal AssignedPlayerTitleListSignal { get; set; }

    public override string ServiceName => "player";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.PlayerTitleList> GetAssignedPlayerTitleList() => Ask<Resp.PlayerTitleList>("title/list");

    public Promise<Req.ChangePlayerTitle> RequestPlayerTitleChange(int playerId, string? newTitle, bool confirmed) =>
        SendRequest<Req.ChangePlayerTitle>("title/change", new Req.ChangePlayerTitle { playerId = playerId, title = newTitle ?? "", confirmed = confirmed });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Shr.PlayerInfo player:
                // The signal goes out before the promise is resolved, so the data is announced
                // before the requester is told that its call has ended.
                PlayerInfoChangedSignal.Dispatch(player, action);
                ResolvePromise();
                break;
            case Shr.PlayerPower power:
                // No promise is resolved here, since no request in this service asks for the power
                // alone.
                PlayerPowerChangedSignal.Dispatch(power, action);
                break;
            case Resp.PlayerTitleList titles:
                AssignedPlayerTitleListSignal.Dispatch(titles);
                ResolvePromise(titles);
                break;
        }
    }
}
