using System.Globalization;
using System.Text.RegularExpressions;
using Tarvenor.Frame.Master;
using Tarvenor.Services.Logging;

namespace Tarvenor.Net;

/// <summary>Maps the failures of the master server to the error names that have localized texts.</summary>
static partial class MasterErrors
{
    /// <summary>The first row with a matching phrase wins.</summary>
    static readonly (string[] Phrases, string Name)[] s_names =
    [
        (["resolve host"], MasterError.ERROR_COULD_NOT_RESOLVE_HOST),
        (["timed out"], MasterError.ERROR_CONNECTION_TIMED_OUT),
        (["refused", "404", "data rewind"], MasterError.ERROR_CONNECTION_REFUSED),
        (["500", "502"], MasterError.ERROR_INTERNAL_WEBSERVER_ERROR),
        (["406"], MasterError.ERROR_CLIENT_OUTDATED),
        (["urlexception"], MasterError.ERROR_URL_EXCEPTION),
        (["unreachable"], MasterError.ERROR_NETWORK_NOT_REACHABLE),
    ];

    /// <param name="isAnswered">False if no HTTP status arrived. The system's own words for the reason differ between systems and languages.</param>
    public static string NameOf(string error, bool isAnswered = true)
    {
        foreach (var (phrases, name) in s_names)
            if (phrases.Any(phrase => error.Contains(phrase, StringComparison.OrdinalIgnoreCase))) return name;
        Logger.Warning(null, $"The master server failed with \"{error}\"", Logger.FilterGroup.CommunicationLayer);
        return isAnswered ? MasterError.ERROR_UNKNOWN_ERROR : MasterError.ERROR_CONNECTION_REFUSED;
    }

    public static string NameOf(MasterError refusal) => refusal.status > 0 ? NameOf($"{refusal.status} {refusal.error}") : refusal.error;

    /// <summary>Proxies and web servers return HTML pages whose title names the error.</summary>
    public static string NameOfPage(string page) =>
        NameOf(page.Contains("<html") && Title().Match(page) is { Success: true } title ? title.Groups[1].Value : page);

    /// <summary>Returns null unless the error is a ban with a reason.</summary>
    public static Dictionary<string, string>? FactsOfBan(MasterError refusal)
    {
        if (refusal is not { status: <= 0, error: MasterError.ERROR_ACCOUNT_BANNED, banReason.Length: > 0 }) return null;
        return new()
        {
            [MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_REASON] = refusal.banReason,
            [MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_DURATION] = Seconds(refusal.banDuration).ToString(CultureInfo.InvariantCulture),
            [MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_BAN_BY_PAYMENT] = refusal.banByPayment.ToString(),
            [MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_PAYMENT_CANCEL_URL] = refusal.paymentCancelBanUrl,
        };
    }

    /// <summary>What is below 0 stays so, because it stands for a ban that never ends.</summary>
    static int Seconds(int milliseconds) => milliseconds < 0 ? Math.Min(milliseconds / 1000, -1) : milliseconds / 1000;

    [GeneratedRegex("<title>(.*?)</title>")]
    private static partial Regex Title();
}
