/*
 * Builds the requests to find, join and leave alliances and to handle requests to join. Calls that
 * need one alliance use Id, and paged lists use Range, which refills one shared object. Ask also
 * takes a Repetition, which the lists of alliances and the search set to WhileLatest, while member
 * lists choose it by their size. The answers reach the model through signals, not through the
 * promise.
 */
using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>Finding an alliance, joining and leaving it.</summary>
public sealed partial class AlliancesService
{
    public const string METHOD_JOIN = "membership/join";
    public const string METHOD_REQUEST_INVITE = "membership/request_invite";
    public const string METHOD_LEAVE = "membership/leave";
    public const string METHOD_INVITEREQUEST_ACCEPT = "membership/accept_invite";
    public const string METHOD_INVITEREQUEST_REJECT = "membership/decline_invite";
    public const string METHOD_INVITEREQUEST_LIST = "management/requests";
    public const string METHOD_INVITEREQUEST_LIST_SENT = "membership/sent_requests";
    public const string METHOD_LIST = "list";
    public const string METHOD_SUGGESTED_ALLIANCES = "suggested";
    public const string METHOD_SEARCH = "search";
    public const string METHOD_DETAIL = "detail";
    public const string METHOD_MEMBERS_RANGE = "list_members";

    /// <summary>
    /// Shared by the lists of alliances, members and gifts. Range sets only the offset and limit,
    /// so whoever needs a certain allianceId must set it before.
    /// </summary>
    readonly Req.AllianceRange m_allianceRangeRequest = new();

    [Inject] public AllianceLeftSignal AllianceLeftSignal { get; set; }

    public Promise Join(int allianceId) => SendRequest(METHOD_JOIN, Id(allianceId));
    public Promise RequestInvite(int allianceId) => SendRequest(METHOD_REQUEST_INVITE, Id(allianceId));

    public Promise Leave()
    {
        // Listeners still write to the chat of the alliance, which closes with the membership.
        AllianceLeftSignal.Dispatch();
        return SendRequest(METHOD_LEAVE);
    }

    /// <summary>
    /// Takes the id of the request, not that of the player who sent it.
    /// </summary>
    public Promise JoinRequestAccept(long requestId) => SendRequest(METHOD_INVITEREQUEST_ACCEPT, new Shr.InviteRequest { id = requestId });
    public Promise JoinRequestReject(long requestId) => SendRequest(METHOD_INVITEREQUEST_REJECT, new Shr.InviteRequest { id = requestId });
    public Promise ListJoinRequests() => Ask(METHOD_INVITEREQUEST_LIST);
    public Promise ListSentJoinRequests() => Ask(METHOD_INVITEREQUEST_LIST_SENT);

    public Promise List(int count) => Ask(METHOD_LIST, Range(0, count), Repetition.WhileLatest);
    public Promise ListSuggested(int count, string language) =>
        Ask(METHOD_SUGGESTED_ALLIANCES, new Req.SuggestedAlliancesRequest { limit = count, languageFlag = language }, Repetition.WhileLatest);
    /// <summary>
    /// A new search should start at 0, since UpdateList clears the old results only at that offset.
    /// </summary>
    public Promise Search(string query, string language, int start, int count) =>
        Ask(METHOD_SEARCH, new Req.SearchQuery { query = query, languageFlag = language, offset = start, limit = count }, Repetition.WhileLatest);
    public Promise Detail(int allianceId) => Ask(METHOD_DETAIL, Id(allianceId));

    /// <summary>
    /// Loads all members in one go: int.MaxValue as the count is also the mark by which
    /// AskForMembers knows a whole list.
    /// </summary>
    public Promise ListMembers(int allianceId)
    {
        m_allianceRangeRequest.allianceId = allianceId;
        return AskForMembers(0, int.MaxValue);
    }

    public Promise ListMembers(int start, int count, bool forceNewData)
    {
        // Clears the id that the other overload may have left. After ListMembers(7), a call for
        // members 0 to 19 would otherwise ask for alliance 7 again.
        m_allianceRangeRequest.allianceId = 0;
        return AskForMembers(start, count);
    }

    /// <summary>A whole list replaces the one before. Single members are loaded in any case.</summary>
    Promise AskForMembers(int start, int count) =>
        Ask(METHOD_MEMBERS_RANGE, Range(start, count), count == int.MaxValue ? Repetition.WhileLatest : Repetition.Always);

    /// <summary>
    /// Changes and returns the shared object, so each call overwrites the range of the one before.
    /// </summary>
    Req.AllianceRange Range(int offset, int limit)
    {
        m_allianceRangeRequest.offset = offset;
        m_allianceRangeRequest.limit = limit;
        return m_allianceRangeRequest;
    }
}
