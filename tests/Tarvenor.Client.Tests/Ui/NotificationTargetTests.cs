/*
 * Sends notification payloads through ExecuteNotificationSignal and checks where the player is
 * led. Each case fills the city, march and rally models with the same small world. Listeners on
 * the navigation signals write the destination as text into the rig's journal, and its first entry
 * is compared with the expected one. An empty target stands for a notification that leads nowhere.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;

namespace Tarvenor.Client.Tests.Ui;

/// <summary>Tests the destination of a click on a notification.</summary>
public sealed class NotificationTargetTests
{
    const int SLOT = 13, ALLY = 7;
    const long MARCH = 99, MARCH_TO_MINE = 98;

    /// <summary>
    /// These payloads are shared by several cases, and the test overwrites their notificationType
    /// before each dispatch. A case must therefore not rely on the type that an earlier one left
    /// behind.
    /// </summary>
    static readonly Shr.NotificationPayload s_building = new() { buildingSlotId = SLOT, buildingType = Shr.BuildingType.BuildingType_TREASURY };
    static readonly Shr.NotificationPayload s_troops = new() { buildingType = Shr.BuildingType.BuildingType_BARRACKS };
    static readonly Shr.NotificationPayload s_march = new() { marchId = MARCH, mapPosition = new() { x = 3, y = 4 } };
    static readonly Shr.NotificationPayload s_marchToMine = new() { marchId = MARCH_TO_MINE, mapPosition = new() { x = 3, y = 4 } };
    /// <summary>
    /// The position equals the coordinates that the test gives to the player's own city.
    /// </summary>
    static readonly Shr.NotificationPayload s_atHome = new() { mapPosition = new() { x = 1, y = 2 } };
    static readonly Shr.NotificationPayload s_allysMarch = new() { marchId = MARCH, playerInfo = new() { id = ALLY } };

    /// <summary>
    /// The same payload can lead to different places, depending on the type and the models.
    /// Espionage at 1, 2 selects the own city, but at 3, 4 a farming ground. March 98 selects an
    /// alliance building because its model entry has that target type. Found loot goes to the
    /// march's target 5, 6 and not to the payload's position 3, 4. A started rally is found through
    /// march 99, which its initiator leads, while a rally that reached its target leads to player
    /// 7.
    /// </summary>
    public static TheoryData<NotificationModel.UiNotificationType, Shr.NotificationPayload, string> Targets => new()
    {
        { BuildingUpgradeFinished, s_building, "slot 13 BuildingInfo" },
        { HelpRequestReceived, s_building, "slot 13 UpgradeBuilding" },
        { AllHelpRequestsReceived, s_building, "" },
        { TroopProductionFinished, s_troops, "building Barracks VisitBuilding" },
        { IncomingAttack, s_march, "map 3, 4 City" },
        { IncomingTrade, s_atHome, "map 1, 2 City" },
        { IncomingEspionage, s_atHome, "map 1, 2 City" },
        { IncomingEspionage, s_march, "map 3, 4 FarmingGround" },
        { MarchReachedFarmingGround, s_march, "map 3, 4 FarmingGround" },
        { MarchReachedFarmingGround, s_marchToMine, "map 3, 4 AllianceBuilding" },
        { MarchAttackedMonster, s_march, "map 3, 4 Monster" },
        { LootFound, s_march, "march 99 at 5, 6" },
        { RallyStarted, s_allysMarch, "rally 3" },
        { RallyTargetReached, s_allysMarch, "player 7" },
        { MarchReturned, s_march, "" },
        { GuardianResurrected, new() { guardianId = "any" }, "scene city" },
    };

    /// <summary>
    /// The cases are enumerated only when the test runs, so the payloads need not be serializable
    /// for test discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Targets), DisableDiscoveryEnumeration = true)]
    public void Each_kind_leads_to_its_place(NotificationModel.UiNotificationType type, Shr.NotificationPayload payload, string target)
    {
        using var rig = new FeatureRig();
        rig.Get<PlayerCityModel>().Initialize(new() { city = new() { id = 1 }, coordinates = new() { x = 1, y = 2 } }, 0);
        rig.Get<ExtendedMarchModel>().Initialize(
        [
            new() { march = new() { id = MARCH, target = new() { x = 5, y = 6 }, player = new() { id = 1 } } },
            new() { march = new() { id = MARCH_TO_MINE }, targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING },
        ]);
        rig.Get<RallyModel>().Initialize(1, [new() { id = 3, initiator = new() { marchId = MARCH } }]);
        rig.Get<RallyShowDetailScreenSignal>().AddListener(rally => Note($"rally {rally}"));
        rig.Get<UiGoToSlotSignal>().AddListener((slot, action) => Note($"slot {slot} {action}"));
        rig.Get<UiGoToBuildingSignal>().AddListener((building, action) => Note($"building {building} {action}"));
        rig.Get<UiGoToMapCoordsSelectEntitySignal>().AddListener((tile, entity) => Note($"map {tile.x}, {tile.y} {entity}"));
        rig.Get<UiGoToMarchSignal>().AddListener((march, tile) => Note($"march {march} at {tile.x}, {tile.y}"));
        rig.Get<UiGotoPlayerSignal>().AddListener(player => Note($"player {player}"));
        // All listeners have to be added before the dispatch, as the journal holds only what they
        // note.
        rig.Get<SwitchSceneSignal>().AddListener(scene => Note($"scene {scene}"));

        // The type is converted to its counterpart in the protocol, because the payload carries
        // that one.
        payload.notificationType = UiEnumHelper.Convert(type);
        rig.Get<ExecuteNotificationSignal>().Dispatch(payload);
        Assert.Equal(target, rig.Journal.FirstOrDefault() ?? "");

        void Note(string place) => rig.Journal.Add(place);
    }
}
