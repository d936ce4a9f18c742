/*
 * Hands newly received game definitions to the models that depend on them. StartupDataModel gets
 * the whole message with its hash and builds its lookup tables; after it, the other models get the
 * message or just the lists and limits that concern them. A new model that needs definitions is
 * injected here and filled in Execute.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.Gear;
using Tarvenor.Model.ThroneWars;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Frame.StartupData;

/// <summary>Fills the models that live on the game definitions.</summary>
public sealed class StaticStartupDataReceivedCommand : Command
{
    [Inject] public Resp.StaticStartupDataWithHash Received { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public WmMonsterDataModel MonsterDataModel { get; set; }
    [Inject] public DailyLoginModel DailyLoginModel { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }
    [Inject] public GuardianGearDataModel GuardianGearDataModel { get; set; }
    [Inject] public ThroneWarsModel ThroneWarsModel { get; set; }

    public override void Execute()
    {
        // A message without definitions becomes an empty one, so the models are still initialized
        // and none of these accesses meets a null.
        var data = Received.data ?? new();
        StartupDataModel.Initialize(data, Received.hash);
        MonsterDataModel.InitializeStaticData(data);
        DailyLoginModel.Initialize(data.dailyLoginRewards);
        AllianceBuildingsModel.Initialize(data.allianceBuildings, data.allianceBuildingLevels);
        GuardianGearDataModel.InitializeStaticData(data.guardianGearDefinitions, data.guardianGearInventoryCap, data.guardianGearSlotUnlockLevels);
        ThroneWarsModel.Initialize(data.playerTitles, data.throneWarsLocations);
    }
}
