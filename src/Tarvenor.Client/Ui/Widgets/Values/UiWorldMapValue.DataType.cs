/*
 * Ties the number of an authored fact to the mask of events that refresh it. OnWake passes the
 * result of MaskOf to the base class, and UpdateContent later turns the same fact into text, so a
 * new fact needs a member, a mask and a way to be shown.
 */
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Widgets.Values;

// The facts that the widget can show, and the changes that refresh each.
public sealed partial class UiWorldMapValue
{
    /// <summary>
    /// Numbers stand in blocks by kind of entity, and MaskOf relies on those blocks. A new monster
    /// fact numbered 17 would fall outside 10 to 16 and get None until the range is widened.
    /// </summary>
    public enum DataType
    {
        Invalid = 0,
        FarmingGroundType = 1,
        FarmingGroundOwner = 2,
        FarmingGroundAvailableAmount = 3,
        FarmingGroundInformation = 4,
        FarmingGroundLevel = 5,
        FarmingGroundOwnerPalaceLevel = 6,
        FarmingGroundOwnerAlliance = 7,
        MonsterType = 10,
        MonsterEvolutionLevel = 11,
        MonsterLevel = 12,
        MonsterRemainingLife = 13,
        MonsterRemainingDuration = 14,
        MonsterRequiredPower = 16,
        MarchPlayerName = 20,
        MarchPlayerAllianceName = 21,
        MarchRemainingDuration = 22,
        MarchTargetX = 23,
        MarchTargetY = 24,
        MarchTargetPlayerName = 25,
        MarchTargetPlayerAlliance = 26,
        MarchPlayerLevel = 27,
        MarchPlayerAllianceTag = 28,
        CityType = 30,
        CityLevel = 31,
        CityOwner = 32,
        CityOwnerAlliance = 33,
        CityPower = 34,
        ShrineRequiredGuardianType = 50,
        DungeonLevel = 60,
    }

    /// <summary>
    /// The facts that change with time stand before the ranges that contain them.
    /// MonsterRemainingDuration is 14, inside 10 to 16, so below that range its arm could not be
    /// reached and OneSecondUpdate would be lost.
    /// </summary>
    static UiLogicEventType MaskOf(DataType type) => type switch
    {
        DataType.FarmingGroundAvailableAmount => FarmingGroundData | OneSecondUpdate,
        DataType.MonsterRemainingDuration => MonsterData | OneSecondUpdate,
        DataType.MarchRemainingDuration => MarchData | OneSecondUpdate,
        >= DataType.FarmingGroundType and <= DataType.FarmingGroundOwnerAlliance => FarmingGroundData,
        >= DataType.MonsterType and <= DataType.MonsterRequiredPower => MonsterData,
        >= DataType.MarchPlayerName and <= DataType.MarchPlayerAllianceTag => MarchData,
        >= DataType.CityType and <= DataType.CityPower => CityInformationData,
        DataType.DungeonLevel => DungeonData,
        _ => None,
    };
}
