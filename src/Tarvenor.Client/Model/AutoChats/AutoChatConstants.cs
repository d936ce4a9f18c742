/*
 * Holds the keys of automatic chat lines and sorts them into topics. A line starts with one of the
 * keys, followed by its arguments, with the separator between them. `TopicOf` looks up the bare
 * key in a dictionary that covers all the keys declared here. The lookup is exact and
 * case-sensitive, so the arguments have to be cut off first: "base.chat.bookmark" gives `Share`,
 * but the same text with "|" and a name behind it gives `Invalid`.
 */
using static Tarvenor.Vocabulary.UiAutoChatMessageType;

namespace Tarvenor.Model.AutoChats;

/// <summary>The texts that clients post for their players. Everybody reads them in his own language.</summary>
public static class AutoChatConstants
{
    /// <summary>Between the key and the arguments. Inside an argument, the other character stands for it.</summary>
    public const char PARAMETER_SEPARATOR = '|', PARAMETER_SEPARATOR_ESCAPE = '\u0001';

    /// <summary>
    /// The value is what `TopicOf` compares, not the constant's name, so a changed value no longer
    /// matches lines that carry the old one. Names and values do not always correspond:
    /// `KEY_SHARE_ALLY_CITY` is "base.chat.share_player", and `KEY_RALLY_STARTED_DUNGEON` has no
    /// dungeon in its text.
    /// </summary>
    public const string
        KEY_ALLIANCE_JOINED = "base.chat.auto_alliancejoined",
        KEY_ALLIANCE_CREATED = "base.chat.auto_alliancecreated",
        KEY_ALLIANCE_APPLICATION_ACCEPTED = "base.chat.auto_alliance_application_accepted",
        KEY_ALLIANCE_LEFT = "base.chat.auto_alliance_left",
        KEY_MEMBER_PROMOTED = "base.chat.auto_alliancememberpromoted",
        KEY_MEMBER_DEMOTED = "base.chat.auto_alliancememberdemoted",
        KEY_MEMBER_KICKED = "base.chat.auto_alliance_member_kicked",
        KEY_PALACE_UPGRADED = "base.chat.auto_palaceupgraded",
        KEY_GUARDIAN_SUMMONED = "base.chat.auto_guardiansummoned",
        KEY_GUARDIAN_EVOLVED = "base.chat.auto_guardianevolved",
        KEY_GUARDIAN_SACRIFICED = "base.chat.auto_guardiansacrificed",
        KEY_RALLY_STARTED_DUNGEON = "base.chat.auto_rallystarted",
        KEY_RALLY_STARTED_ALLIANCE_BUILDING = "base.chat.auto_rallystarted_alliance_building",
        KEY_RALLY_STARTED_TIMEINFO_DUNGEON = "base.chat.auto_rallystarted_timeinfo",
        KEY_RALLY_STARTED_TIMEINFO_CITY = "base.chat.auto_rallystarted_timeinfo_pvp",
        KEY_VIP_LEVEL_UP = "base.chat.auto_vip_levelup",
        KEY_ALLIANCE_DP_FULLY_DONATED = "base.chat.auto_alliance_dp_fully_donated",
        KEY_ALLIANCE_DP_STARTED = "base.chat.auto_alliance_dp_started",
        KEY_FIRST_MONSTER_KILL_OF_LEVEL = "base.chat.auto_first_monster_kill_of_level",
        KEY_SHARE_FARMINGGROUND = "base.chat.share_farmingground",
        KEY_SHARE_MONSTER = "base.chat.share_monster",
        KEY_SHARE_ALLY_CITY = "base.chat.share_player",
        KEY_SHARE_ENEMY_CITY = "base.chat.share_enemy_player",
        KEY_SHARE_DUNGEON = "base.chat.share_dungeon",
        KEY_SHARE_BOOKMARK = "base.chat.bookmark",
        KEY_SHARE_OWN_ALLIANCE_BUILDING = "base.chat.share_own_alliance_building",
        KEY_SHARE_ENEMY_ALLIANCE_BUILDING = "base.chat.share_enemy_alliance_building";

    /// <summary>
    /// A new key needs an entry here as well, or its lines get the default topic and are not shown.
    /// The topic can't be told from the subject in the name: a guardian that is summoned or evolved
    /// counts as `Alliance`, a sacrificed one as `Aggression`. Because the entries are set through
    /// the indexer, a key listed twice would not throw; the later topic would win.
    /// </summary>
    static readonly Dictionary<string, UiAutoChatMessageType> s_keyToAutoMessageType = new()
    {
        [KEY_ALLIANCE_JOINED] = Alliance,
        [KEY_ALLIANCE_CREATED] = Alliance,
        [KEY_ALLIANCE_APPLICATION_ACCEPTED] = Alliance,
        [KEY_ALLIANCE_LEFT] = Alliance,
        [KEY_MEMBER_PROMOTED] = Alliance,
        [KEY_MEMBER_DEMOTED] = Alliance,
        [KEY_MEMBER_KICKED] = Alliance,
        [KEY_PALACE_UPGRADED] = Alliance,
        [KEY_GUARDIAN_SUMMONED] = Alliance,
        [KEY_GUARDIAN_EVOLVED] = Alliance,
        [KEY_GUARDIAN_SACRIFICED] = Aggression,
        [KEY_RALLY_STARTED_DUNGEON] = Aggression,
        [KEY_RALLY_STARTED_ALLIANCE_BUILDING] = Aggression,
        [KEY_RALLY_STARTED_TIMEINFO_DUNGEON] = Aggression,
        [KEY_RALLY_STARTED_TIMEINFO_CITY] = Aggression,
        [KEY_VIP_LEVEL_UP] = Alliance,
        [KEY_ALLIANCE_DP_FULLY_DONATED] = Alliance,
        [KEY_ALLIANCE_DP_STARTED] = Alliance,
        [KEY_FIRST_MONSTER_KILL_OF_LEVEL] = Aggression,
        [KEY_SHARE_FARMINGGROUND] = Share,
        [KEY_SHARE_MONSTER] = Share,
        [KEY_SHARE_ALLY_CITY] = Share,
        [KEY_SHARE_ENEMY_CITY] = Share,
        [KEY_SHARE_DUNGEON] = Share,
        [KEY_SHARE_BOOKMARK] = Share,
        [KEY_SHARE_OWN_ALLIANCE_BUILDING] = Share,
        [KEY_SHARE_ENEMY_ALLIANCE_BUILDING] = Share,
    };

    /// <summary>`Invalid` for a key that is none of these: such a line is not shown.</summary>
    public static UiAutoChatMessageType TopicOf(string key) => s_keyToAutoMessageType.GetValueOrDefault(key);
}
