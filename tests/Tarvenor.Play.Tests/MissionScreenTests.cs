/*
 * Plays through a PlayRig and checks the missions page of the affairs dialog: claiming, scroll
 * position and tolerance of unknown data. xUnit builds a new instance for each test, so each one
 * starts with its own rig and disposes it at the end. The tests enter the city, open the page, and
 * then read rows and balances back through the helper properties. The test with unknown names
 * alters the server's mission data before it enters the city.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the mission screen.</summary>
public sealed class MissionScreenTests : IDisposable
{
    const int FARM = 25, REWARD = 420;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    UiList HuntRows => _play.Seen<UiAffairsMissions>().m_huntMissions;
    /// <summary>
    /// The ids are in row order, so comparing two of these arrays checks the places of the missions
    /// as well as which ones are listed.
    /// </summary>
    string[] Hunts => [.. Enumerable.Range(0, HuntRows.GetEntryCount()).Select(i => ((UiAffairsMissionsEntry)HuntRows.GetEntry(i)!).MissionData.id)];
    static double Bricks => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Brick);

    [Fact]
    public void Finished_mission_comes_first_and_pays()
    {
        _play.PlayUntilCity();
        _play.Until(() => _play.Sees("Missions"), "offered the missions");
        _play.Click("Missions");
        _play.Until(() => _play.Sees("Green fields II"), "the missions");
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        _play.RunUntil(() => _play.Sees("Finished"), seconds: 60, "finished");
        string[] hunts = Hunts;
        double before = Bricks;
        // The number of flying items is noted before the click. Right after the click it must
        // still be the same, which shows that the animation waits for the answer.
        int flying = UiView.ItemAnimator!.Transform.ChildCount;
        _play.Rig.Click(((UiAffairsMissionsEntry)_play.Seen<UiAffairsMissions>().m_completedMissions.GetEntry(0)!).m_claimButton);
        Assert.Equal(flying, UiView.ItemAnimator.Transform.ChildCount);
        _play.Until(() => UiView.ItemAnimator.Transform.ChildCount > flying, "shown the rewards flying, once the server has agreed");
        // At least the reward is asked for, not the exact sum, so bricks from another source do no
        // harm.
        _play.Until(() => Bricks >= before + REWARD, "paid");
        _play.Until(() => !_play.Sees("Finished"), "rid of the mission");
        Assert.Equal(hunts, Hunts);             // the others have kept their places
    }

    [Fact]
    public void The_rewards_that_wait_are_in_view_when_the_screen_opens_again()
    {
        _play.PlayUntilCity();
        Open();
        // 0 is the opposite end from the 1 expected below, so a position merely kept from the last
        // visit would fail.
        _play.Seen<UiAffairsMissions>().m_scrollToListObject.m_scrollRect.VerticalPosition = 0;
        _play.Run(0.2);
        AnyScreen.CloseAll(_play);
        Open();
        Assert.Equal(1, _play.Seen<UiAffairsMissions>().m_scrollToListObject.m_scrollRect.VerticalPosition, 2);

        void Open()
        {
            DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Missions), closeOthers: true);
            _play.WaitFor(DialogType.Affairs);
            _play.Run(0.2);
        }
    }

    /// <summary>As from a server that is newer than the client.</summary>
    [Fact]
    public void Missions_for_unknown_buildings_and_troops_do_not_hide_the_others()
    {
        var missions = _play.Server.Get<StaticDataBook>().Data.missions;
        // First throws if nothing matches, so the test cannot pass without having replaced both
        // names.
        missions.First(mission => mission.target.Contains("HOSPITAL")).target = "GLASS_TOWER";
        missions.First(mission => mission.type == Resp.MissionType.TRAIN).target = "GLASS_SOLDIER";
        _play.PlayUntilCity();
        DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Missions), closeOthers: true);
        _play.WaitFor(DialogType.Affairs);
        _play.Until(() => _play.Sees("Upgrade Storehouse to level 2"), "the other missions");
        Assert.Empty(_play.Rig.Errors);
    }
}
