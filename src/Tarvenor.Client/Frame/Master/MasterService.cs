/*
 * Asks the master server for a place to play or a support link, and passes the answers on as
 * signals. DirectPlay and Play may first point the gateway at another master; that address stays
 * for later requests, SupportLink included, until something sets it again. Answers come back
 * through HandleCommunication, for which the constructor registers this object.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;

namespace Tarvenor.Frame.Master;

/// <summary>The one service of the master server. Nothing of the game holds it back: it works before any login.</summary>
public sealed class MasterService : AbstractService, IMasterService
{
    const string METHOD_DIRECT_PLAY = "direct-play";
    const string METHOD_PLAY = "play";
    const string METHOD_SUPPORT_LINK = "support/link";
    const string SOCIAL_NETWORK_NONE = "NONE";
    const string SOCIAL_NETWORK_GOOGLE_PLAY = "GOOGLE_PLAY";
    const string SOCIAL_NETWORK_GAME_CENTER = "GAME_CENTER";

    static readonly Type[] m_associatedResponses = [typeof(MasterDirectPlayResponse), typeof(MasterSupportLinkResponse)];

    public MasterService(IServerGateway gateway)
    {
        // The gateway comes through the constructor and not by injection, because the handler is
        // registered at once.
        Gateway = gateway;
        gateway.AddResponseHandler(this, m_associatedResponses);
    }

    [Inject] public MasterServiceResponseSignal MasterServiceResponseSignal { get; set; }
    [Inject] public MasterServiceLinkResponseSignal MasterServiceLinkResponseSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override IServerGateway Gateway { get; set; }
    public override string ServiceName => "";
    public override IReadOnlyList<Type> AssociatedResponses => m_associatedResponses;

    public void DirectPlay(string masterUrl)
    {
        // A master address in the client settings wins over the one passed in, and an empty
        // argument leaves the gateway as it is.
        if (masterUrl.Length > 0 && ClientSettings.Current.MasterUrl.Length == 0) Gateway.GatewayUrl = masterUrl;
        Gateway.SendRequest(ServiceName, METHOD_DIRECT_PLAY, true);
    }

    public void Play(string userName, string password, bool passwordNotEncoded, string hostName)
    {
        // Empty text means that the gateway keeps its address, either because the settings name a
        // master or because the host names no world. Otherwise a host "ab12.example" leads to the
        // master "ab0.example" over https.
        string master = ClientSettings.Current.MasterUrl.Length > 0 ? "" : MasterHosts.GetMasterServerFromHostName(hostName);
        if (master.Length > 0) Gateway.GatewayUrl = master;
        int world = MasterHosts.GetWorldIdFromHostName(hostName);
        // The world is sent only if the host names one: "ab12.example" gives 12, and world 0
        // counts too, while -1 leads to the plain request without a worldId.
        var request = world >= 0 ? new MasterPlayRequestDebug { worldId = world } : new MasterPlayRequest();
        FillAccount(request, userName, password, passwordNotEncoded);
        Gateway.SendRequest(ServiceName, METHOD_PLAY, Serialize(request), true);
    }

    public void SupportLink(string userName, string password) =>
        Gateway.SendRequest(ServiceName, METHOD_SUPPORT_LINK, Serialize(new MasterSupportLinkRequest { username = userName, password = password }), true);

    public void ResetGatewayUrl() => Gateway.GatewayUrl = GameConfig.GetMasterServerUrl();

    public override void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification)
    {
        // The signals go out before the one-time callbacks. A null or an answer of another type
        // matches neither test, but still reaches the callbacks.
        if (response is MasterDirectPlayResponse play) MasterServiceResponseSignal.Dispatch(play);
        if (response is MasterSupportLinkResponse link) MasterServiceLinkResponseSignal.Dispatch(link);
        ProcessOneTimeCallbacks(response);
    }

    public override bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments) => false;
    public override void HandleException(object exception) { }

    /// <summary>A linked account logs in by its id; the server knows from which device.</summary>
    void FillAccount(MasterPlayRequest request, string userName, string password, bool passwordNotEncoded)
    {
        (request.network, request.name) =
            TvPlayerPrefs.IsAccountConnectedToGoogle ? (SOCIAL_NETWORK_GOOGLE_PLAY, TvPlayerPrefs.GoogleAccountId) :
            TvPlayerPrefs.IsAccountConnectedToGameCenter ? (SOCIAL_NETWORK_GAME_CENTER, TvPlayerPrefs.GameCenterAccountId) :
            (SOCIAL_NETWORK_NONE, userName);
        // A linked account sends no password: both password fields keep their defaults, and the
        // name is the linked id instead of userName. Google is tested first, so it wins if both
        // links are set.
        if (request.network != SOCIAL_NETWORK_NONE) return;
        request.password = password;
        request.passwordEncoded = passwordNotEncoded;
    }
}
