/*
 * Plays into the city and compares what the client's models, cameras and scene objects show after
 * a server order, a replaced state, a click or a drag. At() fetches the building of a slot anew
 * each time, so a wait sees a changed type or level. The building exists for an empty slot too,
 * where IsBuilding is false.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame.Options;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the displayed city matches the server's state.</summary>
public sealed class CityTests : IDisposable
{
    readonly PlayRig _play = new();

    public CityTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    Building At(int slot) => _play.Get<BuildingSlotModel>().GetBuilding(slot)!;

    [Fact]
    public void New_building_rises_inside_its_scaffold_and_then_stands_alone()
    {
        const int SLOT = 40;
        Assert.Equal((UiBuildingType.Palace, 1), (At(1).Type, At(1).BuildingLevel));
        Assert.False(At(SLOT).IsBuilding);
        _play.Get<IBuildingsService>().Create(SLOT, UiBuildingType.Farm, 0, 0);
        // The pattern also fails on null, so the wait covers both the time before a scaffold is
        // requested and the time until it is loaded.
        _play.Until(() => At(SLOT).ConstructionSiteModelAsync is { IsLoaded: true }, "a scaffold");
        Assert.Equal(UiBuildingType.Farm, At(SLOT).Type);
        _play.Run(30);
        _play.Until(() => !At(SLOT).ConstructionSite, "built");
        Assert.Null(At(SLOT).ConstructionSiteModelAsync);
        Assert.Equal(1, At(SLOT).BuildingLevel);
    }

    [Fact]
    public void Building_that_a_whole_new_state_does_not_name_is_gone()
    {
        Assert.True(At(25).IsBuilding);
        // The list stands for the whole city, not for a change to it. It names only the palace, so
        // slot 25 must be emptied.
        _play.Get<BuildingsModel>().Initialize([new() { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_PALACE, level = 1 }]);
        Assert.False(At(25).IsBuilding);
    }

    [Fact]
    public void Building_shines_while_it_waits_for_a_place_that_can_take_it()
    {
        const int FARM = 25;
        UiView.SelectionModel.SetSelectionMode(UiSelectionMode.Move);
        _play.ClickBuilding(FARM);
        // The picker's callback is called directly with the ground's object. The farm stays in
        // move mode afterwards and keeps its halo.
        _play.Seen<UiScenePicker>().CallbackScenodePicked!(_play.Rig.Find<Collider>("Parade ground").SceneObject);
        _play.Run(0.5);
        Assert.Equal((true, 1), (UiView.SelectionModel.IsInMoveMode, At(FARM).ModelAsync!.Asset!.Get<MeshRenderer>()!.Halo));
        // A second click on the same farm ends the move mode and takes the halo away.
        _play.ClickBuilding(FARM);
        _play.Run(0.5);
        Assert.Equal((false, 0), (UiView.SelectionModel.IsInMoveMode, At(FARM).ModelAsync!.Asset!.Get<MeshRenderer>()!.Halo));
    }

    [Fact]
    public void Picture_of_the_city_is_as_fine_and_as_often_new_as_asked()
    {
        var (image, camera) = (_play.Seen<UiSceneImage>(), UiManager.Instance!.GetSceneCamera()!);
        // A target of 200 DPI exceeds 96 and gives the full 1920 pixels. 46 of 96 is 47.9 percent,
        // rounded up to 48, which gives 1920 * 48 / 100 = 921 in whole numbers.
        Assert.Equal([1920, 1920 * 48 / 100], new[] { 200, 46 }.Select(WidthAt));           // with 96 DPI, rounded up

        (image.ReduceFps, _play.Seen<EnergySaver>().Enabled) = (true, false);
        // With ReduceFps on, each of four frames is drawn anew at 30 frames per second, but just
        // two of four at 60.
        Assert.Equal([4, 2], new[] { 30, 60 }.Select(NewOfFour));

        int WidthAt(int dpi)
        {
            image.TargetDpi = dpi;
            // The camera's width is read only after a frame has applied the new density.
            _play.Step();
            return camera.PixelWidth;
        }

        int NewOfFour(int framesPerSecond) => Enumerable.Range(0, 4).Count(_ =>
        {
            App.TargetFrameRate = framesPerSecond;
            _play.Step();
            return image.HasRendered;
        });
    }

    [Fact]
    public void City_turns_with_the_mouse_and_runs_out()
    {
        _play.Run(0.5);
        float before = CameraOrbital.Instance!.Angle;
        _play.Rig.Press(new Vector2(900, 400));
        for (int i = 1; i <= 10; i++) _play.Rig.MoveTo(new Vector2(900 + i * 20, 400));
        _play.Rig.Release();
        float released = CameraOrbital.Instance.Angle;
        // The third argument is a tolerance: the drag of 200 pixels must turn the camera by more
        // than 1.
        Assert.NotEqual(before, released, 1f);
        _play.Run(3);
        // The sign of a zero difference is 0, so a camera that stops dead on release fails just
        // like one that swings back.
        Assert.Equal(Math.Sign(released - before), Math.Sign(CameraOrbital.Instance.Angle - released));
    }
}
