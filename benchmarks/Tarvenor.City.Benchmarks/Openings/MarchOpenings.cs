/*
 * Lists the screens for sending troops and spies for the benchmarks, both on the world map. The
 * march setup needs a target, which ChooseBeast puts into the shared selection model.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Benchmarks.Opening;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The screens that send troops and spies.</summary>
sealed class MarchOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.MarchSetup", () => Show(DialogType.MarchSetup), ChooseBeast) { IsOnMap = true },
        new("Dialog.SetupSpy", () => Show(DialogType.SetupSpy)) { IsOnMap = true },
    ];

    /// <summary>
    /// Chooses a plain march to the monster closest to the player's city. It throws if the client
    /// knows of no monster.
    /// </summary>
    static void ChooseBeast()
    {
        var home = Get<PlayerCityModel>().Coordinates;
        UiView.SelectionModel.SelectPlainMarch();
        UiView.SelectionModel.UpdateSelectedCoordinates(Get<WmMonsterDataModel>().GetClosestPointOfInterest(home.x, home.y)!.Position, WmEntityType.Monster);
    }
}
