/*
 * Turns a report's header into a localized subject, title and body, and gives an empty string for
 * an unknown id. GetSubject and GetBody first ask OutcomeOf for a name that replaces the summary,
 * while GetTitle chooses by location itself. Special cases come before the general one, in which
 * the summary's own name is the text key. TextOrNone tolerates a missing key; Fill and
 * FillBuilding put a name into a text without checking the key. The facts come from Header,
 * GetHeaderInfo and GetLocationType, so the report's contents need not have arrived.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Ui.Data.Reports;

// Title, subject and text of a report. Most follow from the outcome alone, and an outcome may lack any of them.
public sealed partial class ReportDataProvider
{
    /// <summary>
    /// Key prefixes, joined with a dot to an outcome or summary name, so renaming a summary member
    /// changes the key that is looked up.
    /// </summary>
    const string SUBJECTS = "base.reportsubjects", TITLES = "base.reporttitles", BODIES = "base.reportbodies";

    /// <summary>Outcomes about alliance buildings that share texts with the name of the building in them.</summary>
    static readonly Dictionary<Shr.ReportSummary, (string Title, string Subject)> s_buildingTexts = new()
    {
        [ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND] = Same("DEMOLISHED"),
        [ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL] = Same("DEMOLISHED"),
        [ReportSummary_ALLIANCE_BUILDING_CONSTRUCTED] = Same("CONSTRUCTED"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL] = Same("DESTROYED"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND] = Same("DESTROYED"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_DESTROYER] = Same("DESTROYED_FOR_DESTROYER"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_DESTROYER] = Same("DESTROYED_FOR_DESTROYER"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_INVADER] = ("DESTROYED", "DESTROYED_FOR_INVADER"),
        [ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_INVADER] = ("DESTROYED", "DESTROYED_FOR_INVADER"),
        [ReportSummary_ALLIANCE_BUILDING_INVADED] = Same("INVADED"),
    };

    [Inject] public IContinuousEventsDataProvider ContinuousEventsDataProvider { get; set; }

    /// <summary>
    /// The order matters: OutcomeOf goes first because a battle at a guarded place or in a dungeon
    /// also has a summary with a text of its own.
    /// </summary>
    public string GetSubject(long id)
    {
        if (Header(id) is not { } header) return "";
        if (OutcomeOf(header) is { } outcome) return TextOrNone(SUBJECTS, outcome);
        if (header.summary == ReportSummary_GAME_EVENT_MILESTONE_ACHIEVED)
            return Fill(SUBJECTS, $"{header.summary}", ContinuousEventsDataProvider.GetLocalizedShortName(header.summaryData?.name ?? ""));
        // A killed monster gets the special subject only if it left a known material; otherwise
        // the lookup below uses its summary.
        if (header.summary is ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER or ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_KILLED_MONSTER
            && GetHeaderInfo(id, out var info) && info.collectedGuardianMaterial != UiResourceType.Invalid)
            return TextOrNone(SUBJECTS, "collected_guardian_material");
        return s_buildingTexts.TryGetValue(header.summary, out var texts)
            ? FillBuilding(SUBJECTS, texts.Subject, header) : TextOrNone(SUBJECTS, $"{header.summary}");
    }

    public string GetTitle(long id)
    {
        if (Header(id) is not { } header) return "";
        if (header.reportType == Shr.ReportType.ReportType_BATTLE_REPORT)
        {
            // Battle reports from other locations match no case and go on to the general lookup
            // below.
            switch (GetLocationType(id))
            {
                case WmEntityType.Dungeon: return TextOrNone(TITLES, "dungeon_attack");
                case WmEntityType.ThroneWarsLocation: return TextOrNone(TITLES, IsAttackReport(id) ? "throne_attack" : "throne_defense");
                case WmEntityType.AllianceBuilding:
                    return Fill("base.report", IsAttackReport(id) ? "alliance_building_attacked" : "alliance_building_defended", BuildingName(header));
            }
        }
        if (s_buildingTexts.TryGetValue(header.summary, out var texts)) return FillBuilding(TITLES, texts.Title, header);
        // The result can be ignored because the header is known to exist. Only monster battle
        // reports get a guardianType, so other reports take the title of their summary.
        GetHeaderInfo(id, out var info);
        return string.IsNullOrEmpty(info.guardianType)
            ? TextOrNone(TITLES, $"{header.summary}") : Fill(TITLES, "monster_attack", UiTextTools.GetMonsterName(info.guardianType));
    }

    public string GetBody(long id) =>
        Header(id) is { } header ? TextOrNone(BODIES, OutcomeOf(header) ?? $"{header.summary}") : "";

    /// <summary>Battles in dungeons and for guarded places bear the summaries of those in cities, whose texts speak of the player's own streets and walls.
    /// Null for all other reports, also for a rally that did not reach its target.</summary>
    string? OutcomeOf(Resp.ReportHeader header)
    {
        // Positive is meant from the player's side: a summary that is neither an attack nor
        // positive gives "place_lost" at a guarded place, and GetSubject then looks up
        // "base.reportsubjects.place_lost".
        bool isWon = header.summary.IsPositiveSummary();
        if (IsAtGuardedPlace(header.id)) return (header.summary.IsAttackSummary(), isWon) switch
        {
            (true, true) => "place_taken",
            (true, false) => "place_not_taken",
            (false, true) => "place_defended",
            (false, false) => "place_lost",
        };
        bool isDungeonBattle = header.reportType == Shr.ReportType.ReportType_BATTLE_REPORT && GetLocationType(header.id) == WmEntityType.Dungeon;
        return !isDungeonBattle ? null : isWon ? "dungeon_won" : "dungeon_lost";
    }

    static (string, string) Same(string outcome) => (outcome, outcome);

    /// <summary>
    /// Checks the key first, so that an outcome without a text shows nothing.
    /// </summary>
    static string TextOrNone(string family, string name) =>
        LocalizationManager.KeyExists($"{family}.{name}") ? UiTextTools.Localize(family, name, useCache: true) : "";

    static string Fill(string family, string name, string argument) => StringFormat.Format(UiTextTools.Localize(family, name, useCache: true), argument);

    /// <summary>
    /// Rebuilds a summary-like name from the short one: "DESTROYED" becomes
    /// "ReportSummary_ALLIANCE_BUILDING_DESTROYED", which citadels and resource grounds share.
    /// </summary>
    static string FillBuilding(string family, string outcome, Resp.ReportHeader header) =>
        Fill(family, $"ReportSummary_ALLIANCE_BUILDING_{outcome}", BuildingName(header));

    /// <summary>
    /// An unrecognised building leaves the name in the text empty.
    /// </summary>
    static string BuildingName(Resp.ReportHeader header) => GetAllianceBuildingTypeOf(header) is var type and not AllianceBuildingType.Invalid
        ? UiTextTools.GetAllianceBuildingName(type)
        : "";
}
