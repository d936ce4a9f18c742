using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;

namespace Tarvenor.Play.Tests;

/// The list of works beside the city.
public sealed class TaskListTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// Below the place for more builders.
    UiTask? FirstWork => (UiTask?)_play.Rig.Find<UiTaskList>("List").GetEntry(1);
    string? Shown => FirstWork?.m_text.Value;

    [Fact]
    public void Work_can_be_followed_and_finished_from_the_list()
    {
        _play.PlayUntilCity();
        _play.Until(() => Shown == "Build something new", "a free place for work");
        int level = _play.Get<BuildingsModel>().GetPalaceLevel();
        var palace = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_PALACE)!;
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(palace.slotId, UiBuildingType.Palace, premiumCost: 0, queue);
        _play.Until(() => Shown == $"Palace {level + 1}", "the work in the list");
        _play.Until(() => FirstWork!.m_progress.Caption!.Value == "Finish for free", "so near its end that it is free");
        _play.Rig.Click(FirstWork!);
        _play.Until(() => _play.Get<BuildingsModel>().GetPalaceLevel() == level + 1, "finished");
    }

    [Fact]
    public void Free_places_lead_to_what_can_be_built()
    {
        _play.PlayUntilCity();
        _play.Until(() => Shown == "Build something new", "a free place for work");
        _play.Rig.Step(30);
        _play.Rig.Click(FirstWork!);
        _play.FollowArrow();
        _play.Until(() => UiView.DialogManager!.HasOpenDialogs, "at a building");
    }
}
