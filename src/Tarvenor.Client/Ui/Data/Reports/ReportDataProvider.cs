/*
 * Answers questions about single reports by id and passes those about the whole mailbox to
 * ReportModel. Header and Body fetch the two halves of a message, and nearly everything here rests
 * on the header alone. An unknown id throws nothing here but yields a neutral value such as false,
 * 0 or `Invalid`. GetLocationType refines the summary's location with the summary data, and
 * IsAtGuardedPlace, GetHeaderInfo and the report texts build on its answer.
 */
using Tarvenor.Core;
using Tarvenor.Model.Reports;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>The player's reports as a mailbox. What lists show comes from the headers, which arrive before the contents.</summary>
public sealed partial class ReportDataProvider : IReportDataProvider
{
    /// <summary>
    /// The first is compared with the summary's name, case included; the second starts the names
    /// that GetResource accepts.
    /// </summary>
    const string IN_DUNGEON = "DUNGEON", RESOURCE_PREFIX = "ResourceName_";

    /// <summary>
    /// Replaces missing summary data so that fields can be read without null checks. It is shared
    /// by all calls and must not be written to.
    /// </summary>
    static readonly Resp.ReportSummaryData s_noData = new();

    /// <summary>All reports. The class of the same name answers questions about one of them.</summary>
    [Inject] public ReportModel ReportData { get; set; }

    public int GetUnreadCount() => ReportData.GetUnreadCount();
    public int GetCount() => ReportData.GetCount();
    public long GetId(int index) => ReportData.GetId(index);
    public int GetIndex(long id) => ReportData.GetIndex(id);
    public long GetPrevId(long id) => ReportData.GetPrevId(id);
    public long GetNextId(long id) => ReportData.GetNextId(id);
    public void GetAllIds(HashSet<long> ids) => ReportData.GetAllIds(ids);
    public bool CheckNeededUpdateRange(int wantedStartIndex, int wantedCount, out int neededStartIndex, out int neededCount) =>
        ReportData.GetNeededUpdateRange(wantedStartIndex, wantedCount, out neededStartIndex, out neededCount);

    public UiMailType GetType(long id) => Header(id) is { } header ? UiEnumHelper.Convert(header.reportType) : UiMailType.Invalid;
    public bool HasBeenRead(long id) => Header(id)?.read ?? false;
    public long GetTimestamp(long id) => Header(id)?.sent ?? 0;
    /// <summary>
    /// False for an unknown id too, so a report that is not header-only has not necessarily been
    /// retrieved.
    /// </summary>
    public bool IsHeaderOnly(long id) => ReportData.GetMessage(id) is { report: null };
    public bool HasBeenRetrieved(long reportId) => Body(reportId) != null;
    /// <summary>
    /// The answers from here to the link are fixed and do not depend on the id.
    /// </summary>
    public bool NeedsLocalization(long id) => false;
    public int GetAllianceId(long id) => 0;
    public List<string>? GetRecipients(long id) => null;
    public string GetButtonText(long id) => "";
    public string GetButtonLinkUrl(long id) => "";

    public Shr.ReportSummary GetSummaryType(long id) => Header(id)?.summary ?? Shr.ReportSummary.ReportSummary_INVALID;
    public bool IsPositiveReport(long reportId) => GetSummaryType(reportId).IsPositiveSummary();
    public bool IsAttackReport(long reportId) => GetSummaryType(reportId).IsAttackSummary();
    public bool HasSurvivors(long reportId) => Header(reportId)?.summary.HasSurvivors() ?? false;

    public WmEntityType GetLocationType(long reportId)
    {
        if (Header(reportId) is not { } header) return WmEntityType.None;
        var (type, data) = (header.summary.GetLocationType(), header.summaryData ?? s_noData);
        // Dungeon battles carry a city summary and are told apart only by the name. This test
        // precedes the placeable type and therefore wins over it.
        if (type == WmEntityType.City && data.name == IN_DUNGEON) return WmEntityType.Dungeon;
        // The placeable type overrides the summary: a city summary with
        // PlaceableType_ALLIANCE_BUILDING gives AllianceBuilding, and any other type keeps the
        // summary's location.
        return data.placeableType switch
        {
            Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING => WmEntityType.AllianceBuilding,
            Shr.PlaceableType.PlaceableType_THRONE_WARS_LOCATION => WmEntityType.ThroneWarsLocation,
            _ => type,
        };
    }

    /// <summary>
    /// A leader id below 1 on the defending side counts as nobody being there.
    /// </summary>
    public bool WasUnguarded(long reportId) => IsAtGuardedPlace(reportId) && GetLeaderId(reportId, attacker: false) < 1;
    public bool IsAtGuardedPlace(long reportId) => GetType(reportId) == UiMailType.BattleReport
        && GetLocationType(reportId) is WmEntityType.AllianceBuilding or WmEntityType.ThroneWarsLocation;

    public bool GetHeaderInfo(long reportId, out ReportHeaderInfo headerInfo)
    {
        // Zeroes the fields; the record's `Invalid` parameter defaults do not apply here. Callers
        // should therefore check the result before they read them.
        headerInfo = default;
        if (Header(reportId) is not { } header) return false;
        var data = header.summaryData ?? s_noData;
        headerInfo.locationType = GetLocationType(reportId);
        headerInfo.allianceBuildingType = GetAllianceBuildingTypeOf(header);
        // The monster's name reaches the header as that of the sender, so guardianType stays null
        // in other reports, which GetTitle relies on.
        if (header.reportType == Shr.ReportType.ReportType_MONSTER_BATTLE_REPORT) headerInfo.guardianType = GetSenderOf(header).name;
        if (header.reportType == Shr.ReportType.ReportType_FARMING_REPORT) headerInfo.resourceType = GetResource(data.name);
        (headerInfo.resourceAmount, headerInfo.shrineSpawned) = (data.gathered, data.shrineSpawned);
        // The material comes without the prefix that GetResource demands, whereas the name of a
        // farming report must already have it.
        headerInfo.collectedGuardianMaterial = GetResource(RESOURCE_PREFIX + data.guardianMaterial);
        return true;
    }

    public UiPlayerInfo GetSender(long id) => Header(id) is { } header ? new(GetSenderOf(header)) : UiPlayerInfo.m_null;

    Resp.ReportHeader? Header(long id) => ReportData.GetMessage(id)?.header;
    /// <summary>
    /// Null for an unknown id and also while only the header has arrived.
    /// </summary>
    Shr.Report? Body(long id) => ReportData.GetMessage(id)?.report;

    /// <summary>The summary's name stands for a sender who is no player. Clients of a spy report take him for one, so he has an id there.</summary>
    static Shr.PlayerInfo GetSenderOf(Resp.ReportHeader header) => header.sender is { name.Length: > 0 } sender
        ? sender
        : new() { name = header.summaryData?.name ?? "", id = header.reportType == Shr.ReportType.ReportType_SPY_REPORT ? 1 : 0 };

    /// <summary>
    /// Takes the type from its number if the placeable is an alliance building, and otherwise from
    /// the name, ignoring case. The casts keep the number, so both enums must agree in their
    /// values.
    /// </summary>
    static AllianceBuildingType GetAllianceBuildingTypeOf(Resp.ReportHeader header)
    {
        var data = header.summaryData ?? s_noData;
        if (data.placeableType == Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING) return (AllianceBuildingType)data.allianceBuildingType;
        // TryParse also accepts comma-separated lists and combines their values; IsDefined drops a
        // combination that is no member.
        return Enum.TryParse<Shr.AllianceBuildingType>($"AllianceBuildingType_{data.name}", ignoreCase: true, out var type) && Enum.IsDefined(type)
            ? (AllianceBuildingType)type
            : AllianceBuildingType.Invalid;
    }

    /// <summary>`Invalid` for a name that this version of the game does not know.</summary>
    static UiResourceType GetResource(string name) =>
        name.StartsWith(RESOURCE_PREFIX, StringComparison.Ordinal) && Enum.TryParse<Shr.ResourceName>(name, out var resource) && Enum.IsDefined(resource)
            ? UiEnumHelper.Convert(resource)
            : UiResourceType.Invalid;
}
