/*
 * Answers questions about the player's own alliance and about alliances by id, from models that
 * are injected and read anew at each call. The own alliance starts at OwnAlliance: it takes the id
 * from the player's record, prefers the entry in AlliancesDataModel and falls back on the player's
 * copy. GetAllianceId builds on that, and its -1 is then the id with which owner and details are
 * looked up. Absent records become "", 0, -1 or false, so callers of those methods need no null
 * checks. Limits and costs come from StartupData.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Data.Rallies;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Answers from the models of alliances, gifts and the player.</summary>
public sealed partial class AllianceDataProvider : IAllianceDataProvider
{
    /// <summary>
    /// Stands in for the language of an alliance that is unknown or has set no flag.
    /// </summary>
    const string ANY_LANGUAGE = "INT";

    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public AlliancesDataModel AlliancesDataModel { get; set; }
    [Inject] public AllianceGiftsDataModel AllianceGiftsDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public IRallyInfoDataProvider RallyInfoDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public IHelpRequestsDataProvider HelpRequestsDataProvider { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowersDataProvider { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    /// <summary>The server's record of the alliance itself is newer than the one inside the player's own record.</summary>
    Shr.AllianceInfo? OwnAlliance => PlayerModel.PlayerInfo?.alliance is { } alliance ? GetAllianceInfoById(alliance.id) ?? alliance : null;

    public bool IsPartOfAlliance() => OwnAlliance != null;
    /// <summary>
    /// The -1 goes on into lookups by id, such as the two below for details and owner, which turn a
    /// null answer into "" or 0.
    /// </summary>
    public int GetAllianceId() => OwnAlliance?.id ?? -1;
    public string GetAllianceName() => OwnAlliance?.name ?? "";
    public string GetAllianceTag() => OwnAlliance?.tag ?? "";
    public string GetAllianceInternalDescription() => AlliancesDataModel.GetAllianceDetail(GetAllianceId())?.internalDescription ?? "";
    public int GetCurrentAllianceOwnerId() => AlliancesDataModel.GetAllianceOwner(GetAllianceId())?.id ?? 0;

    /// <summary>
    /// Has no fallback on the player's record, unlike OwnAlliance. While the model lacks the own
    /// alliance, GetAllianceName() can give a name and GetAllianceName(id) gives "" for the same
    /// alliance.
    /// </summary>
    public Shr.AllianceInfo? GetAllianceInfoById(int allianceId) => AlliancesDataModel.GetAllianceInfoById(allianceId);
    public Shr.AllianceInfo? GetAllianceInfo(int index) => AlliancesDataModel.GetAllianceInfoByIndex(index);
    public int GetAlliancesCount() => AlliancesDataModel.GetAlliancesCount();
    public List<int> GetAlliancesSearchResult() => AlliancesDataModel.GetAllianceSearchResults();
    public string GetAllianceName(int allianceId) => GetAllianceInfoById(allianceId)?.name ?? "";
    public string GetAllianceTag(int allianceId) => GetAllianceInfoById(allianceId)?.tag ?? "";
    public int GetAllianceMembersCount(int allianceId) => GetAllianceInfoById(allianceId)?.memberCount ?? 0;
    public long GetAlliancePower(int allianceId) => GetAllianceInfoById(allianceId)?.power ?? 0;
    /// <summary>
    /// An alliance that is not known compares as null and so counts as not locked.
    /// </summary>
    public bool IsLocked(int allianceId) => GetAllianceInfoById(allianceId)?.joinMode == Shr.AllianceJoinMode.AllianceJoinMode_LOCKED;
    public string GetAllianceLanguage(int allianceId) => GetAllianceInfoById(allianceId) is { languageFlag: not "" and var flag } ? flag : ANY_LANGUAGE;
    public string GetAllianceOwnerName(int allianceId) => AlliancesDataModel.GetAllianceOwner(allianceId)?.name ?? "";
    public string GetAllianceDescription(int allianceId) => AlliancesDataModel.GetAllianceDetail(allianceId)?.description ?? "";
    public int GetAllianceLevel(int allianceId) => AlliancesDataModel.GetAllianceLevel(allianceId);
    public long GetAllianceXp(int allianceId) => AlliancesDataModel.GetAllianceXp(allianceId);

    /// <summary>Only the bonuses of the own alliance are known.</summary>
    public int GetAllianceMembersMaximum(int allianceId)
    {
        // The same base for all alliances; modifiers are put on top only when the id is the own
        // one, because they are the player's side of the game.
        int maximum = StartupData.GetMaximumAllianceMembers();
        return allianceId == GetAllianceId() ? (int)ModifierDataProvider.ApplyModifiersLong(maximum, UiModifierTarget.MaxAllianceMembers) : maximum;
    }

    public int GetAllianceNameCharLimit() => StartupData.GetAllianceNameCharLimit();
    public int GetAllianceTagCharLimit() => StartupData.GetAllianceTagCharLimit();
    public int GetAllianceNameCharMin() => StartupData.GetAllianceNameCharMin();
    /// <summary>
    /// Without player info the level is null, and a comparison with null is false, so nothing is
    /// free before the player is loaded. A level equal to the minimum is enough.
    /// </summary>
    public bool CanCreateAllianceWithNoCost() => PlayerModel.PlayerInfo?.palaceLevel >= GetMinPalaceLevelForFreeAllianceCreation();
    public int GetMinPalaceLevelForFreeAllianceCreation() => StartupData.GetMinPalaceLevelForFreeAllianceCreation();
    public int GetEarlyAllianceCreationPremiumCost() => StartupData.GetEarlyAllianceCreationPremiumCost();
    public int GetMaxRallyParticipantSlotCount() => RallyInfoDataProvider.GetMaxParticipantSlotCount();
}
