/*
 * Plays the city with its task list and checks what the rows say, where clicks on them lead and
 * how the list scrolls. Most tests wait until the first work row shows an expected text, act on
 * that row through the rig, and then wait for the result in the models, in a dialog or in the row
 * itself. Waiting on the text comes first because the rows are filled only as the game runs.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the list of tasks beside the city.</summary>
public sealed class TaskListTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// <summary>The first entry is for additional builders.</summary>
    UiTask? FirstWork => (UiTask?)_play.Rig.Find<UiTaskList>("List").GetEntry(1);
    /// <summary>
    /// Null as long as the row does not exist, so it can be polled from the start.
    /// </summary>
    string? Shown => FirstWork?.m_text.Value;

    [Fact]
    public void The_city_takes_the_clicks_beside_the_suggestions_and_the_list_still_scrolls_on_them()
    {
        _play.PlayUntilCity();
        _play.Until(() => Shown == "Build or upgrade", "a free place for work");
        _play.Run(1);
        var suggestion = TestRig.PointOf(FirstWork!);
        // Probes every 4 units from 200 right of the row's point to just short of 20 past the
        // list's edge. The front-most object must be the one that picks buildings in the scene, or
        // the list would swallow clicks meant for the city.
        for (float x = suggestion.X + 200; x < TaskListBuilder.RIGHT_EDGE + 20; x += 4)
            Assert.NotNull(TestRig.FrontMost(suggestion with { X = x })?.Get<UiScenePicker>());

        var list = _play.Rig.Find<UiTaskList>("List");
        // Makes the visible part too low for the rows, as there is nothing to scroll otherwise.
        list.m_viewportMaxHeight = 120;
        list.NotifyDirty();
        _play.Run(1);
        var scroll = list.GetInParents<ScrollView>()!;
        // Position 1 is the top of the list and 0 its end. The wheel goes down to the end first,
        // so that the drag afterwards has a way back to the top.
        _play.Rig.Wheel(list.GetEntry(0)!, -1);
        _play.Run(1);
        Assert.Equal(0, scroll.VerticalPosition, 0.01f);
        _play.Rig.Drag(FirstWork!, new(0, -200));
        _play.Run(1);
        Assert.Equal(1, scroll.VerticalPosition, 0.01f);
    }

    [Fact]
    public void Work_can_be_followed_and_finished_from_the_list()
    {
        _play.PlayUntilCity();
        _play.Until(() => Shown == "Build or upgrade", "a free place for work");
        int level = _play.Get<BuildingsModel>().GetPalaceLevel();
        var palace = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_PALACE)!;
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(palace.slotId, UiBuildingType.Palace, premiumCost: 0, queue);
        _play.Until(() => Shown == $"Palace {level + 1}", "the work in the list");
        // The click finishes the work only once the button offers it, so the test waits for that
        // text first.
        _play.Until(() => FirstWork!.m_buttonText.Value == "Finish for free", "so near its end that it is free");
        _play.Rig.Click(FirstWork!);
        _play.Until(() => _play.Get<BuildingsModel>().GetPalaceLevel() == level + 1, "finished");
    }

    [Fact]
    public void Second_builder_is_hired_from_the_list_and_offered_again_when_he_has_left()
    {
        _play.PlayUntilCity();
        _play.Click("Get a second builder");
        _play.Until(() => _play.Rig.FindAll<UiPremiumUnlockOverlay>().Count > 0, "offered one");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiPremiumUnlockOverlay>().m_buyButton);
        _play.Click("Yes");
        // Compares whole texts, so rows reading "Build or upgrade" are not counted.
        _play.Until(() => _play.Rig.VisibleTexts().Count(text => text == "Build") == 2, "given two free places");

        var queues = UiView.Data.TasksDataProvider;
        // Moves the clock and the client's server time together to 5 seconds before the queue
        // ends; if only one moved, the two would disagree. With an end at 10,000 and the clock at
        // 4,000 it advances by 5,995. The 10 seconds of waiting then pass the end.
        queues.GetActiveQueue(UiTaskQueueType.Building, out long end, out _);
        _play.Clock.Advance(end - _play.Clock.Exact - 5);
        _play.Get<ServerTimeModel>().Init(end - 5);
        _play.RunUntil(() => _play.Sees("Get a second builder"), seconds: 10, "offered another one");
    }

    [Fact]
    public void A_builder_who_tears_down_keeps_his_row()
    {
        _play.PlayUntilCity();
        var farm = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_FARM)!;
        // Changed on the server, so the reload is needed before the client's dialog can name level
        // 12.
        _play.EditBuilding(farm.slotId, building => building.Level = 12);
        _play.Reload();
        _play.ClickBuilding(farm.slotId);
        _play.Run(1);
        _play.Click("Tear down");
        _play.Run(0.5);
        Assert.Matches(@"Farm, level 12\?\nIt takes \d+[hms]", UiView.MessageBox!.Box.m_description.Value);
        _play.Click("Yes");
        _play.Run(0.5);
        _play.LookAtCity();
        _play.Until(() => Shown == "Tearing down: Farm", "the work in the list");
        _play.Run(0.5);
        // Clicks the button in the row, not the row itself, since it is the button that leads to
        // the speed-ups.
        _play.Rig.Click(FirstWork!.m_button);
        _play.WaitFor(DialogType.Inventory);
        _play.Until(() => _play.Sees("Speed-ups") && !_play.Sees("Inventory"), "told what the items are for");
    }

    [Fact]
    public void Free_places_lead_to_what_can_be_built()
    {
        _play.PlayUntilCity();
        _play.Until(() => Shown == "Build or upgrade", "a free place for work");
        _play.Rig.Step(30);
        _play.Rig.Click(FirstWork!);
        _play.FollowArrow();
        // Following the arrow must end at a building whose dialog opens.
        _play.Until(() => UiView.DialogManager!.HasOpenDialogs, "at a building");
    }
}
