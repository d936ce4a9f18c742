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

    /// <summary>Whether the latest question was about this player.</summary>
    Predicate<Shr.PlayerInfo> m_isWanted = static _ => true;

    [Inject] public PlayerProfileReceivedSignal PlayerProfileReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Get(int id)
    {
        m_isWanted = player => player.id == id;
        return Ask(METHODE_NAME_GET, new Req.PlayerId { id = id });
    }

    public Promise GetByNickName(string nickname)
    {
        m_isWanted = player => player.name == nickname;
        return Ask(METHODE_NAME_GET_BY_NAME, new Req.Player { username = nickname });
    }

    /// <summary>Only one profile is held, so a late one must not replace that of another player.</summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Resp.PlayerProfile { playerInfo: { } player } profile && m_isWanted(player)) PlayerProfileReceivedSignal.Dispatch(profile);
    }
}
