/*
 * Sends three kinds of requests and sorts the answers by their type in HandleResponse, which
 * dispatches lists and single requests through separate signals. ListSent returns a typed promise
 * and the two helping methods untyped ones, so m_expectsOwnList records which kind the latest call
 * has handed out. Each method sets it before sending, and HandleResponse reads it to choose the
 * promise to resolve.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// <summary>Sends the player's help, and raises a signal for each request for help that the server sends.</summary>
public sealed class HelpRequestsService : TvService, IHelpRequestsService
{
    public const string SERVICE_NAME = "helprequests";
    public const string METHOD_LIST_OWN = "list_own";
    public const string METHOD_GRANT_ASSISTANCE = "grant_assistance";
    public const string METHOD_ASSIST_ALL = "assist_all";

    static readonly Type[] s_associatedResponses = [typeof(Resp.HelpRequestList), typeof(Resp.HelpRequestListOwn), typeof(Resp.HelpRequest)];

    /// <summary>
    /// True from a call of ListSent until the next GrantHelp or AssistAll; an answer does not reset
    /// it.
    /// </summary>
    bool m_expectsOwnList;

    [Inject] public HelpRequestsServiceChangedSignal HelpRequestsServiceChangedSignal { get; set; }
    [Inject] public HelpRequestServiceOneChangedSignal HelpRequestServiceOneChangedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.HelpRequestListOwn?> ListSent()
    {
        m_expectsOwnList = true;
        return Ask<Resp.HelpRequestListOwn?>(METHOD_LIST_OWN);
    }

    public Promise GrantHelp(long helpRequestId)
    {
        m_expectsOwnList = false;
        return SendRequest(METHOD_GRANT_ASSISTANCE, helpRequestId);
    }

    public Promise AssistAll()
    {
        m_expectsOwnList = false;
        return SendRequest(METHOD_ASSIST_ALL);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.HelpRequestListOwn own:
                // The `true` marks the player's own requests and reaches the command as `Own`,
                // which stores them as sent, not incoming.
                HelpRequestsServiceChangedSignal.Dispatch(own.helpRequests, true, action);
                // Resolved after the signal, so the model's update is triggered first.
                ResolvePromise<Resp.HelpRequestListOwn?>(own);
                break;
            case Resp.HelpRequestList open:
                HelpRequestsServiceChangedSignal.Dispatch(open.helpRequests, false, action);
                break;
            case Resp.HelpRequest request:
                HelpRequestServiceOneChangedSignal.Dispatch(request, action);
                break;
            default:
                // An answer of another type, or none, gives the caller of ListSent null instead of
                // leaving the promise open.
                if (m_expectsOwnList) ResolvePromise<Resp.HelpRequestListOwn?>(null);
                break;
        }
        // GrantHelp and AssistAll need no particular answer, so whatever arrives resolves their
        // promise, even a request or a list handled above.
        if (!m_expectsOwnList) ResolvePromise();
    }
}
