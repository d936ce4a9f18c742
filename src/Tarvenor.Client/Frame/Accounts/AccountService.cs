/*
 * Sends name changes and sign-in links under the service name "account" and gives the caller a
 * promise for each. A successful answer reaches HandleResponse, which resolves the promise without
 * reading the body. An error reaches HandleError, which takes the nickname and account groups and
 * raises them as a signal.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Accounts;

/// <summary>Changes the player's name and the linked sign-ins.</summary>
public sealed class AccountService : TvService, IAccountService
{
    public const string SERVICE_NAME = "account";
    public const string METHOD_CHANGE_NAME = "change_name";
    public const string METHOD_SOCIAL_CONNECT = "social_connect";
    public const string METHOD_SOCIAL_DISCONNECT = "social_disconnect";

    [Inject] public AccountServiceErrorResponseSignal ErrorResponseSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public Promise ChangeNickName(string name) => SendRequest(METHOD_CHANGE_NAME, new Req.NicknameChange { nickname = name });

    public Promise SocialConnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork, bool forceChangeConnection) => SendRequest(
        METHOD_SOCIAL_CONNECT,
        new Req.Connect { accountId = accountId, socialAccountId = socialAccountId, socialNetwork = socialNetwork,
            forceChangeConnection = forceChangeConnection });

    public Promise SocialDisconnect(int accountId, string socialAccountId, Shr.SocialNetwork socialNetwork) => SendRequest(
        METHOD_SOCIAL_DISCONNECT, new Req.Disconnect { accountId = accountId, socialAccountId = socialAccountId, socialNetwork = socialNetwork });

    /// <summary>
    /// None of the three requests needs data back, so the arrival of an answer is enough to resolve
    /// the promise.
    /// </summary>
    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => ResolvePromise();

    protected override bool HandleError(Resp.GameError error)
    {
        // The group arrives as a plain value and is cast for the comparison. False says that the
        // error was not dealt with here, and no signal is raised for it.
        if ((GameErrorGroup)error.errorGroup is not (GameErrorGroup.NICKNAME or GameErrorGroup.ACCOUNT)) return false;
        ErrorResponseSignal.Dispatch(error);
        return true;
    }
}
