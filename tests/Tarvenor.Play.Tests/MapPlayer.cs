using Tarvenor.Core;
using Tarvenor.Model.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Play.Tests;

/// <summary>Simulates mouse input on the world map.</summary>
public sealed class MapPlayer(PlayRig play)
{
    public WmCameraController Camera => play.Seen<WmCameraController>();
    public IntVector2 Home => play.Get<PlayerCityModel>().Coordinates;
    /// <summary>The tile in the centre of the screen.</summary>
    public IntVector2 LookAt => WmCameraUtils.GetTileAt(new(Camera.CurrentLookAt.X, Camera.CurrentLookAt.Z), Camera.WorldWidth);

    /// <summary>Uses the button in the city's bottom bar.</summary>
    public void Enter()
    {
        play.Click("Map");
        play.Until(() => play.Application.OnMap, "on the map");
        WaitForCamera();
    }

    /// <summary>Waits until the camera can be moved, and the server has reported the visible objects.</summary>
    public void WaitForCamera()
    {
        play.Until(() => Camera.ProcessInput && !play.Get<WmAutomatedTaskManagerModel>().HasTask && play.Get<WmViewModel>().ViewIsFullyLoaded, "in control");
        play.Run(1);
    }

    /// <summary>Simulates a click on a link in a message.</summary>
    public void FlyTo(IntVector2 tile, WmEntityType select = WmEntityType.None)
    {
        play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(tile, select);
        play.Until(() => play.Application.OnMap, "on the map");
        WaitForCamera();
    }

    public Vector2 PointOf(IntVector2 tile)
    {
        var level = WmCameraUtils.GetGridPointHeight(play.Get<WmSectorManagerModel>(), tile.x, tile.y);
        var center = WmCameraUtils.GetTileCenter(tile, WmUnitConverter.ConvertLogicalToRenderHeight(level));
        var seen = UiManager.Instance!.GetSceneCamera()!.WorldToScreenResolutionInvariant(center);
        return new(seen.X, seen.Y);
    }

    public void Tap(IntVector2 tile)
    {
        play.Rig.Click(PointOf(tile));
        WaitForCamera();
    }

    /// <summary>Returns the nearest matching object in the player's sector.</summary>
    public MapThingRow Find(Func<MapThingRow, bool> isWanted) => FindAll(isWanted)[0];

    /// <summary>Sorted by distance.</summary>
    public List<MapThingRow> FindAll(Func<MapThingRow, bool> isWanted)
    {
        var home = new Tile(Home.x, Home.y);
        return play.Ask(_ =>
            play.Server.Get<MapBook>().ThingsIn(MapSector.Of(home).Area).Where(isWanted).OrderBy(thing => thing.Tile.DistanceTo(home)).ToList());
    }

    /// <summary>Moves the camera to the nearest matching object, and opens its card with a click.</summary>
    public MapThingRow Open(DialogType card, Func<MapThingRow, bool> isWanted)
    {
        var thing = Find(isWanted);
        FlyTo(new(thing.X, thing.Y));
        Tap(new(thing.X, thing.Y));
        play.WaitFor(card);
        return thing;
    }

    /// <summary>Presses the mouse button in the centre of the screen and moves the mouse, without releasing the button.</summary>
    public void Pull(Vector2 pixels)
    {
        var from = new Vector2(Screen.Width, Screen.Height) / 2;
        play.Rig.Press(from);
        for (int i = 1; i <= 10; i++) play.Rig.MoveTo(from + pixels * i / 10);
    }
}
