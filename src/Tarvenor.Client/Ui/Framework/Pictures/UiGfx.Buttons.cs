/*
 * Turns a button type into icon paths and a counter style. GetActionButton is the entry: it
 * refuses unusable types, then lets NameOf choose the file name and CounterOf the meaning of the
 * badge. The caller receives only that meaning and can pass it to GetCounterStyleSetting for the
 * styles. Paths and meaning both depend on the names of enumeration members, so renaming a member
 * can change either.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>The buttons of the bottom bar.</summary>
public static partial class UiGfx
{
    /// <summary>Sprites whose names differ from those of their buttons.</summary>
    static readonly Dictionary<UiActionButtonType, string> s_renamed = new()
    {
        [UiActionButtonType.CreateBuilding] = "m_buildingCreate",
        [UiActionButtonType.UpgradeBuilding] = "m_buildingUpgrade",
        [UiActionButtonType.DestroyBuilding] = "m_buildingDestruct",
        [UiActionButtonType.MoveBuilding] = "m_movemode",
        [UiActionButtonType.VisitBuilding] = "m_buildingVisit",
        [UiActionButtonType.MailTabReports] = "m_reports",
        [UiActionButtonType.MailTabMessages] = "m_messages",
        [UiActionButtonType.MailTabSystemMessages] = "m_systemMessages",
        [UiActionButtonType.AllianceMailToMembers] = "m_alliancesMailToMembers",
        [UiActionButtonType.AllianceVisitMember] = "m_alliancesVisitMember",
        [UiActionButtonType.AllianceRally] = "m_alliancesRally",
        [UiActionButtonType.Leaderboards] = "m_allianceLeaderBoard",
    };

    static readonly HashSet<UiActionButtonType> s_claimable =
        [
            UiActionButtonType.AffairsMissions,
            UiActionButtonType.AffairsDailyRewards,
            UiActionButtonType.AllianceGifts,
            UiActionButtonType.AllianceLeaderBoardRewards,
        ];

    static readonly CounterStyleSetting[] s_counterStyleDefinitions =
    [
        Counter(CounterStyle.Default, Looks.Badge),
        Counter(CounterStyle.Alliance, BadgeLike(ButtonKind.LightBlue)),
        Counter(CounterStyle.Claimable, BadgeLike(ButtonKind.Green)),
    ];

    /// <summary>The result has no styles if the counter style is unknown.</summary>
    public static CounterStyleSetting GetCounterStyleSetting(CounterStyle style) => Array.Find(s_counterStyleDefinitions, setting => setting.m_style == style);

    /// <summary>"Visit" shows the building's own icon.</summary>
    public static bool GetActionButton(UiActionButtonType type, UiBuildingType building, out ActionButtonSprite sprite)
    {
        sprite = default;
        // A number without a member would put its digits into the file name, so it is refused here
        // and sprite keeps its default value.
        if (type == UiActionButtonType.Invalid || !Enum.IsDefined(type)) return false;
        // Without a building, VisitBuilding falls back to action/m_buildingVisit and a _pressed
        // icon; a building's own icon serves for both states.
        bool showsBuilding = type == UiActionButtonType.VisitBuilding && building != UiBuildingType.Invalid;
        string icon = showsBuilding ? $"building/{building}" : $"action/{NameOf(type)}";
        sprite = new(Art.Icon(icon), Art.Icon(showsBuilding ? icon : $"{icon}_pressed"), CounterOf(type));
        return true;
    }

    static CounterStyleSetting Counter(CounterStyle style, Look look) => new(style, new() { Look = look }, new() { Color = Color.White });
    static Look BadgeLike(ButtonKind kind) => Looks.MakeBadge(Theme.Face(kind).Lighter(0.2f), Theme.Face(kind));

    /// <summary>
    /// AffairsMissions is not renamed and gives m_affairsMissions: only the first letter changes.
    /// </summary>
    static string NameOf(UiActionButtonType type) =>
        s_renamed.GetValueOrDefault(type) ?? $"m_{char.ToLowerInvariant(type.ToString()[0])}{type.ToString()[1..]}";

    /// <summary>
    /// The order matters: AllianceGifts is in s_claimable and gets Claimable, while AllianceRally
    /// gets Alliance. Leaderboards gets Default, because the member's name is tested and not that
    /// of its sprite, m_allianceLeaderBoard.
    /// </summary>
    static CounterStyle CounterOf(UiActionButtonType type) =>
        s_claimable.Contains(type) ? CounterStyle.Claimable
        : type.ToString().StartsWith("Alliance", StringComparison.Ordinal) ? CounterStyle.Alliance
        : CounterStyle.Default;
}
