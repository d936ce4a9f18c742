/*
 * Follows the recommended mission beside the city, from its hint through the work to the claimed
 * reward. Guide finds the overlay on the screen and Missions reads the client's model, and both
 * are looked up again on each use, so they stay valid after a reload. The tests enter the city,
 * bring a mission to the wanted state by playing or by editing the server's table, and then
 * compare the overlay with it.
 */
using Tarvenor.Core;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.Services.Missions;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.LevelUps;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the recommended mission.</summary>
public sealed class NextMissionTests : IDisposable
{
    const string MISSION = "MISSION_BUILD_PALACE_2";

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    UiNextMissionOverlay Guide => _play.Rig.Find<UiNextMissionOverlay>("Next mission");

    ProtobufDictionary<string, Resp.Mission> Missions => _play.Get<MissionsModel>().GetActiveMissions();

    [Fact]
    public void Reward_of_a_mission_can_be_had_beside_the_city()
    {
        _play.PlayUntilCity();
        _play.Until(() => Missions.ContainsKey(MISSION), "asked for");
        _play.Run(1);
        // The place is noted before the work begins, to be compared once the task list has grown
        // by a row.
        var place = Guide.Root.Transform.Position;
        var palace = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_PALACE)!;
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(palace.slotId, UiBuildingType.Palace, premiumCost: 0, queue);
        // The pattern fails without an exception while the row is missing or is no UiTask, so the
        // wait simply goes on until the free offer appears.
        _play.Until(() => _play.Rig.Find<UiTaskList>("List").GetEntry(1) is UiTask { m_buttonText.Value: "Finish for free" },
            "so near its end that it is free");
        Assert.Equal(place, Guide.Root.Transform.Position);         // a row for the work has come, and the player may be aiming
        _play.Rig.Click(_play.Rig.Find<UiTaskList>("List").GetEntry(1)!);
        _play.Until(() => Guide.m_heading.Value == "Mission complete", "the reward");
        _play.Until(() => _play.Sees("Your palace grows!"), "congratulated");
        _play.Run(1);
        // The congratulation has to be closed first, so that the click on the claim button can
        // reach the guide.
        _play.Rig.Click(_play.Seen<UiPalaceLevelUpgradeOverlay>().m_closeButton);
        _play.Run(1);
        Assert.Equal("Claim", Guide.m_claimText.Value);
        _play.Rig.Click(Guide.m_claimButton);
        _play.Until(() => !Missions.ContainsKey(MISSION), "claimed");
    }

    [Fact]
    public void Rewards_that_wait_since_the_last_visit_have_their_icons()
    {
        _play.PlayUntilCity();
        _play.Change(world =>
        {
            // Marks a mission as done directly in the server's table. The client learns of it only
            // through the reload, just as after a real absence.
            var missions = world.Table<MissionRow>();
            missions.Edit(missions.All.First(row => row.Id.StartsWith("MISSION_TRAIN"))).IsDone = true;
        });
        _play.Reload();
        _play.Run(2);
        // An icon can be active and still have its image switched off, so both are checked.
        Assert.All(Guide.m_rewards.m_rewardIcons, icon => Assert.True(icon.SceneObject.ActiveInHierarchy && icon.m_image.Enabled));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Player_is_led_to_where_a_mission_is_done(bool fromMap)
    {
        _play.PlayUntilCity();
        // From the map the same click has to bring the player into the city first, before the
        // arrow can point to a place.
        if (fromMap) new MapPlayer(_play).Enter();
        _play.Until(() => Guide.m_name.Value == "Build: Hospital", "the first mission");
        _play.Rig.Step(30);
        _play.Rig.Click(Guide.m_button);
        _play.FollowArrow();
        _play.WaitFor(DialogType.CreateBuilding);
        // SingleOrDefault gives null while no list is on the screen, which keeps the wait going.
        // Two lists at once would throw.
        _play.Until(() => _play.Rig.FindAll<UiBuildingsList>().SingleOrDefault()?.ChosenType == UiBuildingType.Hospital, "shown what it costs");
    }
}
