/*
 * Sends login and registration requests and handles both answers in HandleResponse, since both
 * come back as Resp.Login. An answer with status 0 and a cookie dispatches the credentials that
 * open the session; anything else goes through Refused, which may also end a running session. The
 * signals go out before the promise resolves.
 */
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Logins;

/// <summary>Sends the player's credentials and tells who was let in.</summary>
public sealed class LoginService : TvService, ILoginService
{
    const string REFUSED = "Incorrect username or password";

    static readonly Type[] s_associatedResponses = [typeof(Resp.Login)];

    [Inject] public ResponseLoginFailedSignal ResponseLoginFailedSignal { get; set; }
    [Inject] public ResponseLoginCredentialsVerifiedSignal ResponseLoginCredentialsVerifiedSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }

    public override string ServiceName => "login";
    public override bool IsVital => true;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Login> Login(string userName, string password) => SendRequest<Resp.Login>("", Arguments(userName, password));
    public Promise<Resp.Login> Register(string mail, string password) => SendRequest<Resp.Login>("register", Arguments(mail, password));

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.Login login) return;
        // Absent headers and an absent cookie both become empty text, which counts as a refusal
        // even at status 0. A cookie that is not empty proves that headers exist, hence the
        // `headers!` below.
        string cookie = headers?.GetValueOrDefault("SET-COOKIE") ?? "";
        // Without a cookie the session could never hear of changes.
        if (login.status == 0 && cookie.Length > 0)
            ResponseLoginCredentialsVerifiedSignal.Dispatch(new(cookie, headers!.GetValueOrDefault("API-VERSION") ?? ""));
        else
            Refused();
        // A refused login resolves the promise too, so a caller has to look at the status and
        // cannot take resolution for success.
        ResolvePromise(login);
    }

    /// <summary>While somebody plays, only a new start can ask for other credentials.</summary>
    void Refused()
    {
        LuminaAnswers.LogLoginError(LuminaAnswers.LoginErrorType.CredentialsInvalid);
        if (LoginModel.IsLoggedIn) LogoutPlayerSignal.Dispatch();
        ResponseLoginFailedSignal.Dispatch(REFUSED);
    }

    static Dictionary<string, string> Arguments(string userName, string password) => new() { ["username"] = userName, ["password"] = password };
}
