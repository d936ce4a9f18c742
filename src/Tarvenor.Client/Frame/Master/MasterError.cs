/*
 * Holds one refusal from the master server, together with the error names to compare its `error`
 * text with. MasterGameDataFactory creates it for the message type "error" and fills the public
 * fields by name.
 */
namespace Tarvenor.Frame.Master;

/// <summary>How the master server refuses a request. The members are those of its JSON.</summary>
public sealed class MasterError
{
    /// <summary>
    /// The spelling of the constant differs from its value; only the value has to match the
    /// server's text.
    /// </summary>
    public const string ERROR_ACCOUNT_ALREARDY_BANNED = "AccountAlreadyBanned";
    public const string ERROR_ACCOUNT_BANNED = "AccountBanned";
    public const string ERROR_ACCOUNT_NOT_FOUND = "AccountNotFound";
    public const string ERROR_BANNED = "Banned";
    public const string ERROR_CLIENT_OUTDATED = "ClientOutdated";
    public const string ERROR_CONNECTION_REFUSED = "ConnectionRefused";
    public const string ERROR_CONNECTION_TIMED_OUT = "ConnectionTimedOut";
    public const string ERROR_COULD_NOT_RESOLVE_HOST = "CouldNotResolveHost";
    public const string ERROR_INTERNAL_WEBSERVER_ERROR = "WebServerError";
    public const string ERROR_NETWORK_NOT_REACHABLE = "NetworkUnreachable";
    public const string ERROR_URL_EXCEPTION = "UrlException";
    public const string ERROR_CREDENTIALS_INVALID = "CredentialsInvalid";
    public const string ERROR_UNKNOWN_ERROR = "Unknown";

    // names of the facts about a ban
    public const string ERROR_ACCOUNT_BANNED_PARAMETER_REASON = "banReason";
    /// <summary>
    /// The text equals the name of the field below, as with the other ban facts, so the two should
    /// change together.
    /// </summary>
    public const string ERROR_ACCOUNT_BANNED_PARAMETER_DURATION = "banDuration";
    public const string ERROR_ACCOUNT_BANNED_PARAMETER_BAN_BY_PAYMENT = "banByPayment";
    public const string ERROR_ACCOUNT_BANNED_PARAMETER_PAYMENT_CANCEL_URL = "paymentCancelBanUrl";

    /// <summary>
    /// Renaming a field breaks the reading of the JSON. A member that is left out keeps the default
    /// given here, and a null text becomes empty.
    /// </summary>
    public int status;
    public string error = "";
    public string banReason = "";

    /// <summary>Milliseconds, below 0 for ever.</summary>
    public int banDuration;
    public bool banByPayment;
    public string paymentCancelBanUrl = "";
}
