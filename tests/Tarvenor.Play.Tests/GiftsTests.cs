using Tarvenor.Model.CityResources;
using Tarvenor.Server.Services.Visitors;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Play.Tests;

public sealed class GiftsTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Each_day_brings_a_gift()
    {
        _play.PlayUntilCity();
        var gift = _play.Rig.Find<UiDailyLoginRewardsFloater>("Daily gift");
        _play.Until(() => gift.m_caption!.Value == "Claim", "offered the gift of the day");
        _play.Run(1);
        _play.Rig.Click(gift);
        UiDailyLoginRewardEntry? today = null;
        _play.Until(() => (today = _play.Rig.FindAll<UiDailyLoginRewardEntry>().FirstOrDefault(day => day.m_claimButton.SceneObject.ActiveInHierarchy))
            != null, "able to claim it");
        double food = Food();
        _play.Run(1);
        _play.Rig.Click(today!.m_claimButton);
        _play.Until(() => !UiView.DialogManager!.HasOpenDialogs, "done with it");
        Assert.True(Food() >= food + 1000);
        _play.Until(() => gift.m_caption!.Value != "Claim", "told when there is the next one");
    }

    [Fact]
    public void Each_ship_brings_a_chest()
    {
        _play.PlayUntilCity();
        _play.Change(world => world.Table<VisitorRow>().Edit(world.Table<VisitorRow>().All.Single()).ArrivesAt = world.Now);
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Until(() => _play.Sees("Open"), "visited by the ship");
        _play.Run(1);
        _play.Rig.Click(_play.Rig.Find<UiMysteryChestFloater>("Chest"));
        _play.Until(() => _play.Sees("Sailor's gift"), "shown what the chest holds");
        _play.Run(1);
        _play.Rig.Click(_play.Rig.FindAll<UiUnboxingDialog>().Single().m_takeBtn);
        _play.Until(() => UiView.OverlayStack!.IsEmpty, "done with it");
        Assert.False(_play.Sees("Open"));
    }

    double Food() => _play.Get<CityResourcesModel>().GetValue("ResourceName_FOOD", (long)_play.Clock.Exact);
}
