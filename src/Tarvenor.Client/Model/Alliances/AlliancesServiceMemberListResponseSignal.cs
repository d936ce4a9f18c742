using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent a page of the members of an alliance.</summary>
public sealed class AlliancesServiceMemberListResponseSignal : Signal<Resp.AllianceMemberList, ServerActionType>;
