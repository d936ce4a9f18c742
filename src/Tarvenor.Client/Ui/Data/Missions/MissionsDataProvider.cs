/*
 * Turns the player's active missions into lists, states, types and texts for screens.
 * MissionsModel says which missions are active and in what state, StartupData says what each one
 * asks for, and Fill joins the two by id. The list methods differ only in the predicate they hand
 * to Fill, which also sets the order that the searches for startable missions rely on. The texts
 * and those searches branch on GetType before they read a target as a building or troop name.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Missions;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Missions;

/// <summary>Lists the player's missions and tells what they ask for.</summary>
public sealed partial class MissionsDataProvider : IMissionsDataProvider
{
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public MissionsModel MissionsModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }
    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }
    [Inject] public ITroopProgressProvider TroopProgressProvider { get; set; }
    [Inject] public ITroopRestrictionProvider TroopRestrictionProvider { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowersDataProvider { get; set; }

    /// <summary>
    /// Counts the model's own entries by their raw state, with no lookup of definitions and no
    /// sorting, so it needs no list from the caller.
    /// </summary>
    public int GetAmountOfCompletedMissions() => MissionsModel.GetActiveMissions().Values.Count(mission => mission.state == Resp.MissionState.CLAIMABLE);
    /// <summary>
    /// The predicate receives the definition, which is why the state is looked up again by id in
    /// the model.
    /// </summary>
    public void GetCompletedMissons(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetState(mission.id) == UiMissionState.Claimable);
    public void GetActiveBuildMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Build);
    public void GetActiveTrainMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Train);
    public void GetActiveResearchMissions(List<Resp.MissionData> outlist) => Fill(outlist, mission => GetType(mission) == UiMissionType.Research);
    public void GetAllActiveMissions(List<Resp.MissionData> outlist) => Fill(outlist, _ => true);

    /// <summary>
    /// An id that is not among the active missions gives None, which is distinct from Open, so such
    /// a mission is never offered as startable.
    /// </summary>
    public UiMissionState GetState(string id) =>
        MissionsModel.GetActiveMissions().TryGetValue(id, out var mission) ? UiEnumHelper.Convert(mission.state) : UiMissionState.None;
    /// <summary>
    /// Reads the definitions and not the active missions, so it also answers for a mission that the
    /// player does not have. None means that there is no definition or no usable type.
    /// </summary>
    public UiMissionType GetType(string id) => StartupData.GetMissionData(id) is { } data ? GetType(data) : UiMissionType.None;
    /// <summary>A newer server may ask for a building or troop that this client does not know.
    /// Such a mission has no type, so it is not shown as open.</summary>
    public UiMissionType GetType(Resp.MissionData data) => UiEnumHelper.Convert(data.type) switch
    {
        UiMissionType.Build when !UiEnumHelper.IsBuildingName(data.target) => UiMissionType.None,
        UiMissionType.Train when !UiEnumHelper.IsTroopName(data.target) => UiMissionType.None,
        var type => type,
    };
    /// <summary>
    /// Reads the target as a troop name without looking at the type. The callers in this class ask
    /// only after the type has turned out to be Train.
    /// </summary>
    public bool IsFortifyMission(Resp.MissionData data) => TroopDataProvider.IsFortification(Troop(data));

    public string GetMissionName(Resp.MissionData data)
    {
        // Research titles go by the group of the power and training titles by the attribute of the
        // troop, so several targets share one text. Only build titles have a key for each target,
        // and a new building needs a text of its own.
        string? key = GetType(data) switch
        {
            UiMissionType.Build => $"build_misson_title_{data.target}",
            UiMissionType.Research =>
                $"research_misson_title_{EnumValuesCache.Instance.GetStringValue<UiDivinePowerGroup>((int)DivinePowersDataProvider.GetGroup(data.target))}",
            UiMissionType.Train => GetTrainingTitle(TroopDataProvider.GetAttribute(Troop(data))),
            UiMissionType.Hunt => "hunt_mission_title",
            _ => null,
        };
        // The numeral appears from level 2 on: level 3 fills in "III", level 1 fills in nothing.
        // TrimEnd then removes the space that the unused placeholder can leave at the end.
        return key == null ? "" : UiTextTools.Fill($"base.affairs.{key}", data.level >= 2 ? UiTextTools.FormatArabicToRoman(data.level) : "").TrimEnd();
    }

    /// <summary>
    /// The suffix picks the text: a mandatory building takes "_upgrade_mandatory" even at level 1,
    /// others take "_upgrade" from level 2 on. The order of the arguments must fit the placeholders
    /// of each text: hunts pass the level before the name, buildings and powers the name before the
    /// level. The "is var" test matches every time and only gives the building a name.
    /// </summary>
    public string GetMissionSubline(Resp.MissionData data) => GetType(data) switch
    {
        UiMissionType.Build when Building(data) is var building => UiTextTools.Fill(
            "base.affairs.build_misson_subtitle"
                + (BuildingDataProvider.IsMandatoryBuilding(building) ? "_upgrade_mandatory" : data.level >= 2 ? "_upgrade" : ""),
            UiTextTools.GetBuildingName(building), data.level),
        UiMissionType.Research => UiTextTools.Fill("base.affairs.research_misson_subtitle" + (data.level >= 2 ? "_upgrade" : ""),
            UiTextTools.GetDivinePowerName(data.target), data.level),
        UiMissionType.Train => UiTextTools.Fill(
            "base.affairs.train_misson_subtitle_" + (IsFortifyMission(data) ? "fortification" : "troop"),
            UiTextTools.FormatResourceValue((long)data.amount), UiTextTools.GetTroopType(Troop(data))),
        UiMissionType.Hunt => UiTextTools.Fill("base.affairs.hunt_mission_subtitle", data.level, UiTextTools.GetGuardianName(data.target)),
        _ => "",
    };

    /// <summary>A troop that is good at several things gets the title that names none.</summary>
    static string GetTrainingTitle(UiTroopAttribute attribute) => $"train_misson_title_troop_{(Enum.IsDefined(attribute) ? attribute : UiTroopAttribute.None)}";

    /// <summary>
    /// Expects a mission whose type is Build, since GetType has then checked that the target is a
    /// known building name. Troop relies on the same check for Train.
    /// </summary>
    static UiBuildingType Building(Resp.MissionData mission) => UiEnumHelper.GetEnumForBuildingName(mission.target);
    static UiTroopId Troop(Resp.MissionData mission) => UiEnumHelper.GetEnumForTroopName(mission.target);

    /// <summary>
    /// Replaces whatever the caller's list held. The predicate runs while the active missions are
    /// being enumerated, so it must not add or remove any.
    /// </summary>
    void Fill(List<Resp.MissionData> outlist, Predicate<Resp.MissionData> isWanted)
    {
        outlist.Clear();
        // Active ids without a definition are left out, so predicates and callers never meet a
        // null entry. With orders 5, 5 and 3 for the ids "b", "a" and "z", the sort below gives z,
        // a, b.
        foreach (string id in MissionsModel.GetActiveMissions().Keys)
            if (StartupData.GetMissionData(id) is { } data && isWanted(data)) outlist.Add(data);
        // Many have the same number, and without the id their rows would change places whenever a mission comes or goes.
        outlist.Sort(static (a, b) => a.order != b.order ? a.order.CompareTo(b.order) : string.CompareOrdinal(a.id, b.id));
    }
}
