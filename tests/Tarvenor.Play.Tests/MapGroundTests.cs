/*
 * Flies over the terrain looking for holes, and overwrites map assets in memory to see how the
 * game copes. The constructor stops in the city with the map's files still unread, so a test can
 * call Damage before GoTo opens the map. After a failure, CloseError checks the message and the
 * log and dismisses the dialog, and PlayTheCity shows that the rest of the game still works.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Devices;
using Tarvenor.Model.Cities;
using Tarvenor.Rules;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the terrain has no gaps for any camera position, and that a damaged map file only affects the map.</summary>
public sealed class MapGroundTests : IDisposable
{
    readonly PlayRig _play = new();

    public MapGroundTests()
    {
        ApplicationInfo.AdditiveSceneLoadingThreshold = long.MaxValue;      // prevents the file from being loaded before a test has damaged it
        _play.Start();
        _play.PlayUntilCity();
    }

    public void Dispose() => _play.Dispose();

    [Fact]
    public void All_land_in_the_picture_is_drawn_in_every_frame_of_a_flight_across_the_world()
    {
        var land = WorldTiles.Load(ContentFolder.Path);
        GoTo(GameConfig.SCENE_WORLDMAP);
        var camera = _play.Seen<WmCameraController>().Camera;
        var viewport = _play.Get<WmViewportModel>();
        foreach (var (x, y) in new[] { (620, 600), (20, 30) })
        {
            _play.Get<WmCameraJumpTo2dPositionAnimatedSignal>().Dispatch(new(x, y), WmGridPointType.LowerLeft, false);
            // 200 frames of 1/60 second make about 3.3 seconds for each flight. The check after
            // the loop makes sure that the camera has arrived by then, so that the whole way was
            // examined.
            for (int frame = 0; frame < 200; frame++)
            {
                _play.Step(1f / 60);
                // The 162 samples are a grid of 9 x 9 points from edge to edge of the picture,
                // taken twice: the first 81 at height 0.55, the others at 1.5.
                for (int i = 0; i < 9 * 9 * 2; i++)
                {
                    var ray = camera.ViewportRay(i % 9 / 8f, i / 9 % 9 / 8f);
                    ray.Meets(new Plane(Vector3.UnitY, 0), out float toZero);
                    // Shortens the way to height 0 so that the point lies at the wanted height:
                    // from a camera at height 15, a point at height 1.5 is reached after 1 - 1.5 /
                    // 15 = 90 % of the way. The camera must be above both heights.
                    var point = ray.At(toZero * (1 - (i < 81 ? 0.55f : 1.5f) / ray.Origin.Y));
                    var (column, row) = (Maths.Round(point.X), Maths.Round(point.Z));
                    Assert.True(land.HeightAt(column, row) == 0 || viewport.IsPositionEnabled(column, row), $"a hole at ({column}, {row})");
                }
            }
            Assert.Equal(x, _play.Get<WmViewModel>().CurrentLookAtX, 2.0);
        }
    }

    [Fact]
    public void Without_its_list_of_sectors_the_map_sends_the_player_back_to_his_city()
    {
        Damage(WmSerializer.DEFAULT_MAP);
        GoTo(GameConfig.SCENE_WORLDMAP);
        CloseError("The world map cannot be shown", WmSerializer.DEFAULT_MAP);
        Assert.True(_play.Application.InsideCity);
        PlayTheCity();
    }

    [Fact]
    public void A_damaged_sector_is_reported_and_stays_water()
    {
        var home = _play.Get<PlayerCityModel>().Coordinates;
        // Sectors are numbered row by row. With 5 sectors of 128 tiles a side, a home at (300,
        // 200) is in row 1 and column 2, hence sector 7 and a file name with "sector_07".
        int sector = home.y / WorldLayout.SectorSide * WorldLayout.Sectors + home.x / WorldLayout.SectorSide;
        string file = $"{WmSerializer.DEFAULT_RESOURCE_DIR}sector_{sector:00}.bytes";
        Damage(file);
        GoTo(GameConfig.SCENE_WORLDMAP);
        CloseError("This part of the world map", file);
        Assert.True(_play.Get<WmSectorManagerModel>().HasSectorFailed((ushort)sector));
        GoTo(GameConfig.SCENE_ORBIT);
        PlayTheCity();
    }

    /// <summary>The asset stays in the bundle until the game has read it.</summary>
    static void Damage(string path) => Array.Fill(ResourceSerializer.LoadAsset<TextAsset>(path, WmSerializer.ASSETBUNDLE_WORLDMAP)!.Bytes, byte.MaxValue);

    /// <summary>
    /// Returns two seconds after the transition has ended, which gives the new scene time to load
    /// its content and report errors.
    /// </summary>
    void GoTo(string scene)
    {
        _play.Get<SwitchSceneSignal>().Dispatch(scene);
        _play.Until(() => !_play.Application.InSceneTransition, "there");
        _play.Run(2);
    }

    void CloseError(string beginning, string file)
    {
        _play.Until(() => _play.Rig.VisibleTexts().Any(text => text.StartsWith(beginning, StringComparison.Ordinal)), "told");
        Assert.Contains(file, File.ReadAllText(Path.Combine(Device.DataFolder, ErrorLog.FileName)), StringComparison.OrdinalIgnoreCase);
        // The expected errors are taken out of the rig's list by the name of the file, so errors
        // about anything else stay in it.
        _play.Rig.Errors.RemoveAll(error => error.Message.Contains(file, StringComparison.Ordinal));
        _play.Run(1);
        _play.Click("OK");
        _play.Run(1);
    }

    /// <summary>
    /// Opening the upgrade dialog needs the building, its action buttons and the dialogs, so it
    /// fails if an error window or the map still blocks the city.
    /// </summary>
    void PlayTheCity()
    {
        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
    }
}
