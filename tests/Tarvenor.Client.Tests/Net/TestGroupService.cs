/*
 * A service whose requests the tests can start directly and whose results they read as text.
 * Answers and pushes both end in HandleResponse, refusals in HandleError, and each adds a line to
 * Log in the order of arrival.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Injection;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Net;

/// <summary>A minimal service, which records everything that it receives.</summary>
sealed class TestGroupService : TvService
{
    public TestGroupService() => AllowedConcurrentMethods = ["look"];

    public List<string> Log { get; } = [];
    public override string ServiceName => "test/groups";
    public override IReadOnlyList<Type> AssociatedResponses => [typeof(Resp.CohortiaTestGroups)];

    public Promise<Resp.CohortiaTestGroups> Send(string method, object? message = null) => SendRequest<Resp.CohortiaTestGroups>(method, message);
    /// <summary>
    /// Hides the base method of the same name to make it callable for the tests, and passes the
    /// arguments on unchanged.
    /// </summary>
    public new void Ask(string method, object? message, Repetition repetition) => base.Ask(method, message, repetition);

    public bool Sends(string method)
    {
        SendRequest(method, out bool success);
        return success;
    }

    public bool SendsForm(string method)
    {
        SendRequest(method, out bool success, new Dictionary<string, string>());
        return success;
    }

    /// <summary>
    /// Groups a and b give "a,b", three bytes give "3 bytes", null gives "nothing", and other
    /// objects give their type's name.
    /// </summary>
    public static string NamesOf(object? response) => response switch
    {
        Resp.CohortiaTestGroups groups => string.Join(',', groups.testGroups.Select(group => group.test)),
        byte[] bytes => $"{bytes.Length} bytes",
        null => "nothing",
        _ => response.GetType().Name,
    };

    public static byte[] Groups(params string[] names)
    {
        var groups = new Resp.CohortiaTestGroups();
        groups.testGroups.AddRange(names.Select(name => new Resp.CohortiaTestGroup { test = name }));
        return groups.ToBytes();
    }

    protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url)
    {
        // A push has no request and therefore an empty url: saving a is logged as "SAVE a pushed".
        Log.Add($"{actionType} {NamesOf(response)}{(url.Length == 0 ? " pushed" : "")}");
        // Logged before the promise is resolved, so the entry is already there when the promise's
        // listeners run.
        if (response is Resp.CohortiaTestGroups groups) ResolvePromise(groups);
    }

    protected override bool HandleError(Resp.GameError error)
    {
        Log.Add($"refused {error.errorGroup}-{error.errorCode}");
        // Code 7 alone returns true, which gives the tests both outcomes of an error.
        return error.errorCode == 7;
    }
}
