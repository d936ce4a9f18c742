/*
 * Lists the world map's screens for the benchmarks. Card builds the entries that depend on a
 * selected tile: its preparation stores coordinates and entity type in the shared selection model,
 * and its opening shows the dialog. Entries marked IsOnMap belong to the world map scene.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Benchmarks.Opening;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The cards and dialogs of the world map.</summary>
sealed class MapOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        Card(DialogType.City, WmEntityType.City, () => Home),
        Card(DialogType.Monster, WmEntityType.Monster, () => Get<WmMonsterDataModel>().GetClosestPointOfInterest(Home.x, Home.y)!.Position),
        Card(DialogType.FarmingGround, WmEntityType.FarmingGround, () => Get<WmFarmingGroundDataModel>().GetClosestPointOfInterest(Home.x, Home.y)!.Position),
        Card(DialogType.Dungeon, WmEntityType.Dungeon, Dungeon),
        Card(DialogType.Teleport, WmEntityType.Tile, () => new(Home.x + 1, Home.y)),
        Card(DialogType.CreateBookmark, WmEntityType.City, () => Home),
        new("Dialog.DungeonDetails", () => Show(DialogType.DungeonDetails), OpenDungeonCard) { IsOnMap = true },
        new("Dialog.JumpToLocation", () => Show(DialogType.JumpToLocation)) { IsOnMap = true },
        new("Dialog.QuickGuide", () => Show(DialogType.QuickGuide)) { IsOnMap = true },
        new("Hud.StrategicMap", () => Get<WmSnapToMinimapSignal>().Dispatch(), LeaveStrategicMap) { IsOnMap = true },
        new("Overlay.RandomTeleport", () => Push(OverlayType.RandomTeleport)),
    ];

    static IntVector2 Home => Get<PlayerCityModel>().Coordinates;

    /// <summary>
    /// Throws if the client knows of no dungeon; VisitMap puts one near the city.
    /// </summary>
    static IntVector2 Dungeon() => Get<WmDungeonDataModel>().GetClosestPointOfInterest(Home.x, Home.y)!.Position;

    /// <summary>
    /// The tile comes as a delegate because the city and the things around it can be looked up only
    /// in a running game, not while the list is built. DialogType.City, for example, gives the name
    /// "Dialog.City".
    /// </summary>
    static Opening Card(DialogType dialog, WmEntityType type, Func<IntVector2> tile) =>
        new($"Dialog.{dialog}", () => Show(dialog), () => UiView.SelectionModel.UpdateSelectedCoordinates(tile(), type)) { IsOnMap = true };

    /// <summary>
    /// Returns to the normal map, so that the next switch to the strategic map starts from there.
    /// Outside the strategic map it does nothing.
    /// </summary>
    static void LeaveStrategicMap()
    {
        if (Get<ApplicationModel>().OnStrategicMap) Get<WmEnableStrategicMapSignal>().Dispatch(new(m_enable: false, m_instant: true));
    }

    static void OpenDungeonCard()
    {
        UiView.SelectionModel.UpdateSelectedCoordinates(Dungeon(), WmEntityType.Dungeon);
        Show(DialogType.Dungeon);
    }
}
