/*
 * Checks the signs above buildings by playing the whole game in a PlayRig against a local server.
 * The constructor brings the game to the city, a test then changes the server's state or gives
 * orders through the dialogs, and Signs reads the result from the scene as names of child objects.
 * Visit carries an order: it opens a building's dialog, runs the clicks it is handed and returns
 * to the city, where the signs are read. Two tests measure positions instead, of a sign on the
 * screen and of an overlay above the barracks.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Feedback;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Ui.Screens.Ceremonies;
using Tarvenor.Ui.Screens.Hospitals;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the signs above buildings match the server's state: "Call" for a possible order, and "Glow" for a running task.</summary>
public sealed class BuildingSignTests : IDisposable
{
    const int PALACE = 1, WEALTH = 4, SANCTUARY = 6, STRONGHOLD = 7, HOSPITAL = 26, BARRACKS = 34;

    readonly PlayRig _play = new();

    /// <summary>
    /// xUnit builds a new instance for each test, so no test meets the buildings or tasks of
    /// another.
    /// </summary>
    public BuildingSignTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Signs_call_for_an_order_make_way_for_the_work_and_return_when_it_ends()
    {
        // The results stand in the order of the slots passed, so here the barracks alone call; the
        // stronghold and the sanctuary join them after the palace's upgrade.
        Assert.Equal("Call - - -", Signs(BARRACKS, STRONGHOLD, SANCTUARY, WEALTH));
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 5 });
        Assert.Equal("Call Call Call -", Signs(BARRACKS, STRONGHOLD, SANCTUARY, WEALTH));

        Train(BARRACKS, UiTroopId.TROOP_T1_DAMAGER);
        Train(STRONGHOLD, UiTroopId.FORTIFICATION_T1_DAMAGER);
        Visit(SANCTUARY, () => Click(_play.Rig.FindAll<UiCeremoniesEntry>().First(row => row.SceneObject.ActiveInHierarchy).m_btStart));
        Visit(WEALTH, () => Click(_play.Seen<UiTempleSelection>().m_btResearch));
        // Training takes the call from the barracks without giving them a glow, while the other
        // three glow.
        Assert.Equal("- Glow Glow Glow", Signs(BARRACKS, STRONGHOLD, SANCTUARY, WEALTH));

        _play.Command("clock/finish_all");
        Assert.Equal("Call Call Call -", Signs(BARRACKS, STRONGHOLD, SANCTUARY, WEALTH));
    }

    [Fact]
    public void A_sign_hardly_grows_in_a_close_up()
    {
        // Single also demands that exactly one idle sign is active at the start; a second one
        // would make it throw.
        var sign = _play.Rig.FindAll<BuildingFeedbackIdle>().Single(idle => idle.SceneObject.ActiveInHierarchy).Transform;
        _play.ClickBuilding(BARRACKS);
        _play.Run(1.5);
        // Must be measured before LookAtCity, because ShareOfScreen reads the camera as it stands
        // at the moment of the call.
        float near = ShareOfScreen();
        _play.LookAtCity();
        _play.Run(1.5);
        Assert.Equal(1, sign.LocalScale.X);
        Assert.InRange(near / ShareOfScreen(), 0.5f, 2);

        float ShareOfScreen()
        {
            var camera = UiManager.Instance!.GetSceneCamera()!;
            // Size on screen falls with distance and with the tangent of half the view angle;
            // dividing degrees by 360 instead of 180 does the halving. With scale 1, distance 10
            // and 60 degrees it is 1 / 10 / 0.577 = 0.173, at distance 20 half of that. Just the
            // ratio of two results has a meaning.
            return sign.LocalScale.X / Vector3.Distance(camera.Transform.Position, sign.Position) / MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        }
    }

    [Fact]
    public void The_hospital_calls_only_while_wounded_wait()
    {
        long player = _play.PlayerId;
        _play.Change(_ => _play.Server.Get<BuildingBook>().Add(player, HOSPITAL, Shr.BuildingType.BuildingType_HOSPITAL, 5));
        _play.Reload();
        Assert.Equal("-", Signs(HOSPITAL));
        var wounded = new Req.TroopData { troopId = UiEnumHelper.Convert(UiTroopId.TROOP_T1_DAMAGER), amount = 20 };
        _play.Command("troops/injuretroops", new Req.TroopDataList { troops = [wounded] });
        Assert.Equal("Call", Signs(HOSPITAL));
        Visit(HOSPITAL, () => Click(_play.Seen<UiHospital>().m_startHealingProcessButton));
        // Once healing has been ordered, the hospital shows neither sign.
        Assert.Equal("-", Signs(HOSPITAL));
    }

    /// <summary>Buildings there take no clicks.</summary>
    [Fact]
    public void A_sign_on_the_far_side_of_the_city_leads_to_its_building()
    {
        const int far = 32;
        long player = _play.PlayerId;
        _play.Change(_ => _play.Server.Get<BuildingBook>().Add(player, far, Shr.BuildingType.BuildingType_BARRACKS, 1));
        _play.Reload();
        _play.Run(1);
        var sign = _play.Get<BuildingSlotModel>().GetSlot(far)!.Get<TapBoxes>()!.m_sign;
        var seen = UiManager.Instance!.GetSceneCamera()!.ToViewport(sign.Bounds.Center);
        // The viewport position is a share of the screen, so it is scaled to pixels: 0.25 on a
        // screen 1920 wide gives 480.
        _play.Rig.Click(new Vector2(seen.X * Screen.Width, seen.Y * Screen.Height));
        _play.Until(() => UiView.SelectionModel.BuildingSlotId == far, $"led there by a click at {seen}");
    }

    [Fact]
    public void An_aligned_overlay_follows_the_selection_and_stays_when_it_is_cleared()
    {
        var holder = new SceneObject("Overlay", rect: true);
        var place = holder.Add<UiOverlay3DAlignment>();
        holder.Add<Ui3DBuildingSlotAlignedOverlay>(overlay => overlay.m_positioner = place);
        _play.ClickBuilding(BARRACKS);
        _play.Run(0.5);
        _play.LookAtCity();
        // Taken after LookAtCity, so it shows where the overlay stays once the barracks are no
        // longer selected.
        var offset = place.m_targetPos - _play.Get<BuildingSlotModel>().GetSlot(BARRACKS)!.Transform.Position;
        // Above the building and less than 5 away on the ground: an offset of (3, 2, 3) passes
        // with 4.24, (4, 2, 4) fails with 5.66.
        Assert.True(offset.Y > 0 && new Vector2(offset.X, offset.Z).Length() < 5, $"it is {offset} from the barracks");
    }

    string Signs(params int[] slots) => string.Join(' ', slots.Select(SignOver));

    string SignOver(int slot)
    {
        List<Transform> parts = [];
        _play.Get<BuildingSlotModel>().GetSlot(slot)!.GetAllInChildren(parts);
        // SingleOrDefault throws if a building carries two signs at once, so that state fails a
        // test instead of being read as one of them.
        return parts.Select(part => part.Name).SingleOrDefault(name => name is "Call" or "Glow") ?? "-";
    }

    void Train(int slot, UiTroopId troop) => Visit(slot, () =>
    {
        Click(_play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(troop)!);
        Click(_play.Seen<UiTroopInfoBarracks>().m_btBuy);
    });

    void Visit(int slot, Action order)
    {
        // The signal opens the dialog without a click on the building; the order may run only
        // after the wait, since it looks up what the dialog shows.
        _play.Get<UiGoToSlotSignal>().Dispatch(slot, UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        order();
        _play.LookAtCity();
    }

    void Click(Component target)
    {
        _play.Rig.Click(target);
        // Gives the click time to take effect: Train's second click needs the troop's details that
        // the first one opens.
        _play.Run(0.6);
    }
}
