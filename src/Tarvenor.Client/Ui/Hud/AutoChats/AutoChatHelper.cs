/*
 * Turns an automatic chat line into text and back, so that a reader sees it in their own language.
 * Encode joins a text key and its arguments with separators. FormatAutoChatMessage splits such a
 * line, cleans the arguments and pads them to five, localizes the key, and fills the text with
 * what Arrange returns. Arrange picks by key which arguments become names, durations or links, and
 * the small helpers below it build these, mostly through Link. The argument order in each case of
 * Arrange must match the order in which the sending command passes them.
 */
using Tarvenor.Core;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.TextLinks;
using static Tarvenor.Model.AutoChats.AutoChatConstants;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Writes and reads automatic lines: a text key and up to five arguments, "base.chat.bookmark|Home|12|34".</summary>
public static class AutoChatHelper
{
    /// <summary>
    /// Arguments follow the key, so argument i is field i + 1.
    /// </summary>
    public const int INDEX_KEY = 0;
    /// <summary>
    /// Arrange indexes p[0] to p[4] unchecked, so the array must not become shorter than this.
    /// Encode does not count: a line with six arguments is written, but read as an empty text.
    /// </summary>
    const int MOST_PARAMETERS = 5;

    public static bool IsAutoMessage(UiChatMessageType type) => type is UiChatMessageType.AutoPlayer or UiChatMessageType.AutoAlly;

    /// <summary>A null argument is left out, and those after it move up.</summary>
    public static string Encode(string key, params ReadOnlySpan<string?> parameters)
    {
        string text = key;
        // A separator inside an argument is escaped, else Split would cut the argument in two when
        // the line is read.
        foreach (string? parameter in parameters)
            if (parameter != null) text += PARAMETER_SEPARATOR + parameter.Replace(PARAMETER_SEPARATOR, PARAMETER_SEPARATOR_ESCAPE);
        return text;
    }

    /// <summary>The line in the player's language. The arguments come from other clients: they lose their markup before links are added.</summary>
    public static string FormatAutoChatMessage(string? text, bool allowLinks)
    {
        if (string.IsNullOrEmpty(text)) return "";
        // Splitting comes before unescaping, so a separator restored inside an argument no longer
        // divides it.
        string[] fields = text.Split(PARAMETER_SEPARATOR);
        if (fields.Length > 1 + MOST_PARAMETERS) return "";
        string[] p = new string[MOST_PARAMETERS];
        // Missing arguments become empty strings: the bookmark line above gives Home, 12, 34 and
        // two empty ones. Cleaning comes after unescaping, so it sees the argument in its final
        // form.
        for (int i = 0; i < p.Length; i++)
            p[i] = i + 1 < fields.Length ? ForeignText.Clean(fields[i + 1].Replace(PARAMETER_SEPARATOR_ESCAPE, PARAMETER_SEPARATOR)) : "";
        string format = UiTextTools.Localize(fields[INDEX_KEY], useCache: false);
        // The VIP link replaces a tag in the text instead of a numbered argument, and goes in
        // before Format. The level, p[0], is the link's parameter.
        if (fields[INDEX_KEY] == KEY_VIP_LEVEL_UP)
            format = format.ReplaceTag(Link("base.chat.link_label_vip_lvl".Localize(false, 1), UiTextLinkActionCommand.OPEN_VIP_LEVEL, allowLinks, p[0]));
        return StringFormat.Format(format, Arrange(fields[INDEX_KEY], p, allowLinks));
    }

    /// <summary>The arguments as this text shows them.</summary>
    static string[] Arrange(string key, string[] p, bool links) => key switch
    {
        KEY_MEMBER_PROMOTED or KEY_MEMBER_DEMOTED => With(p, GetPlayerName(p[0], null, links), GetRankName(p[1])),
        KEY_GUARDIAN_SUMMONED or KEY_GUARDIAN_EVOLVED => With(p, GetGuardianName(p[0], links)),
        KEY_GUARDIAN_SACRIFICED => With(p, GetGuardianName(p[0], links), GetPlayerName(p[2], p[1], links)),
        KEY_RALLY_STARTED_DUNGEON => With(p, UiTextTools.GetApostateName(p[0])),
        KEY_RALLY_STARTED_TIMEINFO_DUNGEON => [UiTextTools.GetApostateName(p[0]), p[1], p[2], GetDuration(p[3]), GetRallyLabel(p[4], links)],
        KEY_RALLY_STARTED_TIMEINFO_CITY => [p[0], p[1], p[2], GetDuration(p[3]), GetRallyLabel(p[4], links)],
        KEY_RALLY_STARTED_ALLIANCE_BUILDING =>
            [UiTextTools.FormatPlayerName(p[0], UiTextTools.GetAllianceBuildingName(p[1])), p[2], GetDuration(p[3]), GetRallyLabel(p[4], links), ""],
        KEY_SHARE_FARMINGGROUND => [GetFarmingGroundName(p[0], p[1]), p[2], p[3], p[4], ""],
        KEY_SHARE_MONSTER => With(p, GetMonsterName(p[0], links)),
        KEY_SHARE_DUNGEON => With(p, p[0].Localize(false, 1)),
        KEY_SHARE_ALLY_CITY or KEY_SHARE_ENEMY_CITY => With(p, GetPlayerName(p[0], p[4], links)),
        KEY_SHARE_OWN_ALLIANCE_BUILDING => [GetAllianceBuildingName(p[0], p[2], p[3], p[4], links), p[2], p[3], "", ""],
        KEY_SHARE_ENEMY_ALLIANCE_BUILDING => With(p, UiTextTools.FormatPlayerName(p[4], UiTextTools.GetAllianceBuildingName(p[0]))),
        KEY_ALLIANCE_DP_FULLY_DONATED or KEY_ALLIANCE_DP_STARTED =>
            With(p, Link(UiTextTools.GetDivinePowerName(p[0]), UiTextLinkActionCommand.JUMP_TO_ALLIANCE_DIVINE_POWER, links, p[0])),
        KEY_ALLIANCE_APPLICATION_ACCEPTED => With(p, GetPlayerName(p[0], null, links)),
        _ => p,
    };

    /// <summary>Replaces the first arguments.</summary>
    static string[] With(string[] parameters, params ReadOnlySpan<string> first) => [.. first, .. parameters[first.Length..]];

    /// <summary>
    /// With links off, or an empty label, the label is returned as it is.
    /// </summary>
    static string Link(string label, string action, bool addLink, params string[] parameters) =>
        addLink && label.Length > 0 ? UiTextTools.CreateActionLink(label, action, parameters) : label;

    /// <summary>
    /// The tag appears in the label only; the link finds the player by name.
    /// </summary>
    static string GetPlayerName(string name, string? allianceTag, bool addLink) =>
        Link(UiTextTools.FormatPlayerName(allianceTag, name), UiTextLinkActionCommand.OPEN_PLAYER_PROFILE, addLink, name);

    /// <summary>
    /// A null name becomes an empty label, which Link leaves without a link.
    /// </summary>
    static string GetGuardianName(string type, bool addLink) =>
        Link(UiTextTools.GetGuardianName(type) ?? "", UiTextLinkActionCommand.OPEN_GUARDIAN_DETAILS, addLink, type);

    /// <summary>
    /// A line without a rally id has an empty p[4], and shows the label as plain text.
    /// </summary>
    static string GetRallyLabel(string rallyId, bool addLink) =>
        Link("base.chat.link_label_rally".Localize(false, 1), UiTextLinkActionCommand.OPEN_RALLY_ATTACK, addLink && rallyId.Length > 0, rallyId);

    /// <summary>
    /// The link opens the details of a guardian, so it is added only if the monster has a
    /// corresponding guardian text.
    /// </summary>
    static string GetMonsterName(string type, bool addLink) => Link(UiTextTools.GetMonsterName(type), UiTextLinkActionCommand.OPEN_GUARDIAN_DETAILS,
        addLink && UiTextTools.HasMonsterCorrespondingGuardianLoca(type), type);

    /// <summary>
    /// The link leads to a position, so x and y are its parameters and the type serves the label
    /// only.
    /// </summary>
    static string GetAllianceBuildingName(string type, string x, string y, string tag, bool addLink) =>
        Link(UiTextTools.FormatPlayerName(tag, UiTextTools.GetAllianceBuildingName(type)), UiTextLinkActionCommand.JUMP_TO_ALLIANCE_BUILDING, addLink, x, y);

    /// <summary>
    /// Text that is not a whole number counts as 0 seconds.
    /// </summary>
    static string GetDuration(string seconds) => UiTextTools.FormatRemainingTime(long.TryParse(seconds, out long duration) ? duration : 0, twoParts: true);

    /// <summary>Names that this version does not know are shown as they were written.</summary>
    static string GetRankName(string rank) => Enum.TryParse(rank, out UiAllianceRank known) ? UiTextTools.GetAllianceRank(known) : rank;

    static string GetFarmingGroundName(string resource, string guardian) =>
        Enum.TryParse(resource, out UiResourceType known) ? UiTextTools.GetFarmingGroundTypeName(known, guardian) : resource;
}
