/*
 * Drives the running game through a PlayRig and reads what the top bar shows after an upgrade, a
 * resize and a change of stocks. Each test plays until the city is there, changes something
 * through a service, a rect or a model, and lets the rig run before it looks. xUnit creates an
 * instance per test, so no rig is shared between them.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the contents of the top bar.</summary>
public sealed class TopBarTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Stocks_follow_what_the_server_pushes()
    {
        _play.PlayUntilCity();
        var bar = _play.Rig.Find<UiTopBar>("Top bar");
        string Bricks() => bar.GetResourceTextField(UiResourceType.Brick)!.Value;
        // Without this wait, `before` could be empty, and the first stocks to arrive would pass
        // for the cost of the upgrade.
        _play.Until(() => Bricks().Length > 0, "stocks in the bar");
        string before = Bricks();
        var palace = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_PALACE)!;
        _play.Get<IBuildingsService>().Upgrade(palace.slotId, UiBuildingType.Palace, premiumCost: 0,
            _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE));
        _play.Until(() => Bricks() != before, "fewer bricks");
    }

    [Fact]
    public void A_title_without_room_is_shown_once_the_window_is_wider()
    {
        _play.PlayUntilCity();
        var bar = _play.Rig.Find<UiTopBar>("Top bar");
        _play.Click("Inventory");
        _play.WaitFor(DialogType.Inventory);
        // The tuple is evaluated from left to right: full width, 700 narrower, full width again.
        // The last value shows that a hidden title comes back.
        Assert.Equal((true, false, true), (HasTitle(0), HasTitle(-700), HasTitle(0)));

        bool HasTitle(float wider)
        {
            bar.SceneObject.Rect!.SizeDelta = bar.SceneObject.Rect.SizeDelta with { X = wider };
            _play.Run(1);
            return bar.m_titleCanvasGroup.SceneObject.ActiveSelf;
        }
    }

    [Fact]
    public void Spent_ankhs_fall_out_of_the_bar_but_not_the_difference_to_another_resource()
    {
        _play.PlayUntilCity();
        Have("ResourceName_GOLD", 500);
        Have("ResourceName_ANKHS", 450);
        _play.Until(() => Falling().Count == 0, "a bar at rest");
        var cell = _play.Rig.Find<UiTopBar>("Top bar").GetResourceView(UiResourceType.Gold)!.m_value;
        // The cell now goes from 500 gold to 450 ankhs. That difference of -50 is no spending, so
        // nothing may fall.
        cell.Set(UiResourceType.Ankh);
        _play.Rig.Step();
        Assert.Empty(Falling());
        cell.Set(UiResourceType.Gold);
        Have("ResourceName_ANKHS", 420);
        Assert.Equal(["-30"], Falling().Select(text => text.Value));

        void Have(string resource, int amount)
        {
            _play.Get<CityResourcesModel>().SetValue(new() { resourceName = resource, amount = amount });
            _play.Rig.Step();
        }

        static List<Text> Falling()
        {
            List<Text> texts = [];
            UiView.ItemAnimator!.GetAllInChildren(texts);
            return texts;
        }
    }
}
