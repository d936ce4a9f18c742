using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent a page of the members of an alliance.
public sealed class AlliancesServiceMemberListResponseSignal : Signal<Resp.AllianceMemberList, ServerActionType>;
