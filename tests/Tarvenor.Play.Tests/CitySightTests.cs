/*
 * Starts a rig and plays it into the city before each test, since the test framework builds a new
 * instance for each one. The tests change the server's state by commands, row edits or clicks,
 * then let time run until the scene shows the result. The properties search the scene anew on each
 * read, so they can serve as conditions inside the waits.
 */
using Tarvenor.CityScene.Shields;
using Tarvenor.CityScene.Visitors;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Screens.LevelUps;
using Tarvenor.Ui.Screens.Obelisks;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Play.Tests;

/// <summary>Tests objects that appear in and around the city: the shield's dome, the visitor's ship, and the celebration of a new palace level.</summary>
public sealed class CitySightTests : IDisposable
{
    const int PALACE = 1, OBELISK = 5;

    readonly PlayRig _play = new();

    public CitySightTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    UiObeliskInfo Obelisk => _play.Seen<UiObeliskInfo>();
    bool HasDome => _play.Seen<ObeliskShield>().m_dome.SceneObject.ActiveSelf;
    /// <summary>
    /// An array lets the waits use list patterns: [Leaving] demands exactly one ship in that state,
    /// [] demands that no ship is left.
    /// </summary>
    VisitorShip.State[] Ships => [.. _play.Rig.FindAll<VisitorShip>().Select(ship => ship.CurrentState)];

    [Fact]
    public void Dome_follows_the_shield_that_is_dropped_raised_and_runs_out()
    {
        // The request carries the target level in newSlotId, so this raises the palace to level 5.
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 5 });
        _play.Reload();
        Assert.True(HasDome);
        _play.ClickBuilding(OBELISK);
        _play.WaitFor(DialogType.Building);
        _play.Rig.Click(Obelisk.m_btDrop);
        _play.Until(() => _play.Sees("Drop the shield?"), "asked");
        _play.Run(0.5);
        _play.Rig.Click(UiView.MessageBox!.Box.m_btOptionA);
        _play.RunUntil(() => !HasDome && _play.Sees("No shield"), 5, "without a shield");

        int cost = UiView.Data.ObeliskDataProvider.GetShieldCost();
        // The energy is set to exactly the price, so the zero checked below shows that the full
        // cost was taken.
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_ENERGY", amount = cost }] });
        _play.Rig.Click(Obelisk.GetShieldButton()!);
        _play.RunUntil(() => HasDome && _play.Sees("Shield active"), 5, "shielded");
        Assert.Equal(0, (int)UiView.Data.ObeliskDataProvider.GetAvailableEnergy());

        long player = UiView.Data.PlayerDataProvider.GetId();
        // The shield ends 30 seconds ahead on the world's clock. The wait of 35 seconds below
        // therefore leaves 5 for the dome to vanish.
        _play.Change(world => world.Table<CityRow>().Edit(player)!.ShieldUntil = world.Now + 30);
        _play.Reload();
        Assert.True(HasDome);
        _play.RunUntil(() => !HasDome, 35, "open to attacks again");
    }

    [Fact]
    public void Ship_arrives_with_its_chest_and_leaves_without_it()
    {
        // The wait lasts as long as the client's own countdown plus 2 seconds, and a ship that is
        // already idle counts as well.
        _play.RunUntil(() => Ships is [VisitorShip.State.Approaching or VisitorShip.State.Idle],
            UiView.Data.VisitorDataProvider.GetRemainingTime() + 2, "approached");
        _play.RunUntil(() => _play.Sees("Open"), VisitorShip.GetRequiredTimeForArrival() + 2, "visited");
        _play.Run(1);
        _play.Rig.Click(_play.Rig.Find<UiMysteryChestFloater>("Chest"));
        _play.Until(() => Ships is [VisitorShip.State.Leaving], "left");
        _play.RunUntil(() => Ships is [], 60, "out of sight");
    }

    [Fact]
    public void New_palace_level_is_celebrated_once()
    {
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 2 });
        _play.RunUntil(() => _play.Sees("Your palace grows!"), 3, "congratulated");
        Assert.Contains(_play.Rig.VisibleTexts(), text => text.Contains("Temple of war"));
        _play.Run(1);
        var celebration = _play.Seen<UiPalaceLevelUpgradeOverlay>();
        _play.Rig.Click(celebration.m_closeButton);
        _play.Until(() => UiView.OverlayStack!.IsEmpty, "back in the city");
        // The overlay is closed by now, but its reward list still gives the expected number of
        // flying glitters.
        Assert.Equal(celebration.m_rewards.GetEntryCount(), _play.Rig.FindAll<Glitter>().Count);       // each reward flies once
        // The palace is still at its new level after the reload, so an overlay within the next two
        // seconds would be a second celebration.
        _play.Reload();
        _play.Run(2);
        Assert.True(UiView.OverlayStack!.IsEmpty);
    }
}
