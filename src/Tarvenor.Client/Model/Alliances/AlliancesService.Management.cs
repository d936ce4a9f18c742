/*
 * Builds the requests that found, edit or disband an alliance and that change the standing of its
 * members. Create and Edit fill one shared request object through NameAndTag, and the calls that
 * need just an alliance id, such as Join and Detail, fill the same object through Id. Both first
 * call ResetRequestObject, so that an id or name from an earlier call does not go out again. The
 * other requests get a fresh message or none at all.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Founding and changing an alliance, and its members' ranks.</summary>
public sealed partial class AlliancesService
{
    public const string METHOD_CREATE = "management/create";
    public const string METHOD_EDIT = "management/edit";
    public const string METHOD_EDIT_DESCRIPTION = "management/edit_description";
    public const string METHOD_EDIT_INTERNAL_DESCRIPTION = "management/edit_internal_description";
    public const string METHOD_EDIT_LANGUAGE_FLAG = "management/edit_language_flag";
    public const string METHOD_JOINMODE = "management/joinmode";
    public const string METHOD_DISBAND = "management/disband";
    public const string METHOD_MEMBER_KICK = "management/kick";
    public const string METHOD_MEMBER_PROMOTE = "management/promote";
    public const string METHOD_MEMBER_DEMOTE = "management/demote";
    public const string METHOD_MEMBER_TRANSFER_LEADERSHIP = "management/transfer_leadership";

    /// <summary>The server takes an empty text for a missing one.</summary>
    const string BLANK_DESCRIPTION = " ";
    /// <summary>
    /// Create and Edit both send this value; a chosen language goes out through EditLanguage.
    /// </summary>
    const string ANY_LANGUAGE = "INT";

    /// <summary>Fields that a request does not set keep their last value, which the server ignores.</summary>
    readonly Req.Alliance m_allianceRequest = new();

    public Promise Create(string name, string tag, int ankhsCost) => SendRequest(METHOD_CREATE, NameAndTag(name, tag, ankhsCost));
    /// <summary>
    /// An edit names no price, and the 0 also overwrites the cost that an earlier Create left in
    /// the shared object.
    /// </summary>
    public Promise Edit(string name, string tag) => SendRequest(METHOD_EDIT, NameAndTag(name, tag, ankhsCost: 0));
    /// <summary>
    /// Null and empty text both go out as a single space, which is how a description is cleared.
    /// </summary>
    public Promise EditDescription(string? description) => SendRequest(METHOD_EDIT_DESCRIPTION, Description(description));
    public Promise EditInternalDescription(string? description) => SendRequest(METHOD_EDIT_INTERNAL_DESCRIPTION, Description(description));
    public Promise EditLanguage(string languageFlag) => SendRequest(METHOD_EDIT_LANGUAGE_FLAG, new Req.LanguageFlag { languageFlag = languageFlag });
    public Promise Disband() => SendRequest(METHOD_DISBAND);

    public Promise SetLocked(bool locked) => SendRequest(METHOD_JOINMODE, new Req.JoinMode
    {
        joinMode = locked ? Shr.AllianceJoinMode.AllianceJoinMode_LOCKED : Shr.AllianceJoinMode.AllianceJoinMode_OPEN,
    });

    public Promise KickMember(int memberId, string message) =>
        SendRequest(METHOD_MEMBER_KICK, new Req.Kick { playerId = memberId, kickMessage = message });
    /// <summary>
    /// Only the member's id is sent. The method name gives the direction, and no target rank is
    /// named.
    /// </summary>
    public Promise PromoteMember(int memberId) => SendRequest(METHOD_MEMBER_PROMOTE, new Shr.PlayerInfo { id = memberId });
    public Promise DemoteMember(int memberId) => SendRequest(METHOD_MEMBER_DEMOTE, new Shr.PlayerInfo { id = memberId });
    public Promise TransferLeadership(int memberId) => SendRequest(METHOD_MEMBER_TRANSFER_LEADERSHIP, new Shr.PlayerInfo { id = memberId });

    /// <summary>
    /// Returns the shared object, not a copy, so the next call of NameAndTag or Id overwrites it.
    /// </summary>
    Req.Alliance NameAndTag(string name, string tag, int ankhsCost)
    {
        ResetRequestObject();
        m_allianceRequest.name = name;
        m_allianceRequest.tag = tag;
        m_allianceRequest.providedAnkhsCost = ankhsCost;
        m_allianceRequest.languageFlag = ANY_LANGUAGE;
        return m_allianceRequest;
    }

    Req.Alliance Id(int allianceId)
    {
        ResetRequestObject();
        m_allianceRequest.id = allianceId;
        return m_allianceRequest;
    }

    /// <summary>
    /// Clears only the two fields that tell the kinds of request apart. After Detail(7), for
    /// example, a Create would otherwise still carry id 7.
    /// </summary>
    void ResetRequestObject() => (m_allianceRequest.id, m_allianceRequest.name) = (0, "");

    static Req.Description Description(string? text) => new() { description = string.IsNullOrEmpty(text) ? BLANK_DESCRIPTION : text };
}
