using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.PlayerProfiles;

/// <summary>Asks for profiles, and passes on those that arrive.</summary>
public sealed class PlayerProfileService : TvService, IPlayerProfileService
{
    public const string SERVICE_NAME = "player/profile";
    public const string METHODE_NAME_GET = "get";
    public const string METHODE_NAME_GET_BY_NAME = "get_by_name";

    static readonly Type[] s_associatedResponses = [typeof(Resp.PlayerProfile)];

    [Inject] public PlayerProfileReceivedSignal PlayerProfileReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Get(int id) => Ask(METHODE_NAME_GET, new Req.PlayerId { id = id });
    public Promise GetByNickName(string nickname) => Ask(METHODE_NAME_GET_BY_NAME, new Req.Player { username = nickname });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.PlayerProfile profile) PlayerProfileReceivedSignal.Dispatch(profile);
    }
}
