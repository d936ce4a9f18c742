/*
 * Numbers the reasons for which a request can be refused, so that the server can send a short code
 * and the client can choose the text. The number is only half of the key: the group stands in the
 * comment above each block and not in the constant, so code that sends or compares a code must
 * supply the matching group itself. Constants are compiled into the assemblies that use them, so
 * client and server must both be rebuilt after a change.
 */
namespace Tarvenor.Rules;

/// <summary>The codes with which the server refuses requests. Clients show the text of the group and code, and handle some themselves.</summary>
public static class RefusalCode
{
    // group 3: most requests
    public const int TOO_POOR = 1001;
    public const int NO_FREE_QUEUE = 1002;
    public const int REQUIREMENT_MISSING = 1003;
    public const int UNKNOWN_ID = 1004;
    public const int NOT_ALLOWED = 1005;
    public const int LIMIT_REACHED = 1006;
    public const int TOO_EARLY = 1007;
    public const int WRONG_STATE = 1008;
    public const int BAD_TEXT = 1009;
    public const int PRICE_CHANGED = 1010;
    public const int WRONG_PLACE = 1011;
    public const int UNKNOWN_NAME = 1012;
    public const int MAP_UNREADABLE = 1020;

    // group 3: gear
    public const int INVENTORY_FULL = 1060;
    public const int FORGE_TOO_LOW = 1061;
    public const int GUARDIAN_TOO_LOW = 1062;
    public const int BOUND_TO_ANOTHER = 1063;

    // group 3: marches
    public const int TOO_FAR = 1070;
    public const int NO_MARCH_LEFT = 1071;
    public const int OWN_SHIELD_ACTIVE = 1072;
    public const int TARGET_SHIELDED = 1073;
    public const int TARGET_IS_NO_ALLY = 1078;
    public const int TARGET_IS_ALLY = 1079;
    public const int NO_WAR = 1085;
    public const int OUTSIDE_BATTLEGROUND = 1086;
    /// <summary>
    /// Belongs to group 3 like the march codes above, although its number lies far outside their
    /// range. The group cannot be derived from the number.
    /// </summary>
    public const int ARMY_TOO_LARGE = 3000;

    // group 5: the map
    public const int NO_FREE_TILE = 19;
    public const int TROOPS_AWAY = 31;
    public const int TARGET_GONE = 10002;

    // group 6: alliances and their buildings
    public const int ALLIANCE_NAME_TAKEN = 4;
    public const int ALLIANCE_TAG_TAKEN = 16;
    public const int ALLIANCE_FULL = 700;
    public const int ALLIANCE_GONE = 701;
    public const int HAS_CAPTIVE = 702;
    public const int IS_ATTACKING = 703;
    public const int SOLD_OUT = 704;
    public const int HAS_CITADEL = 714;
    public const int HAS_RESOURCE_BUILDING = 721;

    // group 8: players' names
    public const int NAME_REFUSED = 300;
    public const int NAME_TOO_SHORT = 301;
    public const int NAME_UNCHANGED = 303;
    public const int NAME_TAKEN = 304;
    public const int NAME_HAS_FORBIDDEN_LETTER = 306;

    // group 11: linked accounts
    public const int LINK_REFUSED = 600;
    public const int LINKED_ELSEWHERE = 602;

    // group 15: rallies and reinforcements
    public const int HOST_HAS_NO_ROOM = 47;
    public const int WRONG_HOST = 48;
    /// <summary>
    /// Group 15 has two separate ranges, 47 to 48 and 800 to 808, and the second has gaps.
    /// </summary>
    public const int RALLY_DUPLICATE = 800;
    public const int RALLY_GONE = 801;
    public const int RALLY_ALREADY_JOINED = 802;
    public const int RALLY_FULL = 805;
    public const int RALLY_TOO_LARGE = 806;
    public const int DUNGEON_CLOSES_BEFORE = 808;
}
