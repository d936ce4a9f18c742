/*
 * Fills the shared WorldSelectionModel for the two world windows. The first sample sets the
 * current world and the registered ones, the second sets only the worlds still open to join. The
 * last sample sets nothing itself, so its window has no worlds from here to offer.
 */
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Worlds;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.WorldSelection")]
sealed class WorldSelectionSample : WindowSample<WorldSelectionScene>
{
    protected override void Choose()
    {
        var model = Get<WorldSelectionModel>();
        model.SetCurrentWorld(World(1, "Tarvenor"));
        // The three entries cover a player without an alliance, one with an alliance tag, and a
        // world with no player data at all.
        model.UpdateRegisteredWorlds(new()
        {
            worlds =
            [
                new() { serverInfo = World(1, "Tarvenor"), player = new() { name = "Neferu", avatar = 3, palaceLevel = 14, power = 182_400 } },
                new()
                {
                    serverInfo = World(4, "Karnak"),
                    player = new() { name = "Neferu II", avatar = 5, palaceLevel = 7, power = 12_900, alliance = new() { tag = "NIL" } },
                },
                new() { serverInfo = World(12, "Abydos") },
            ],
        });
    }

    /// <summary>
    /// Both ids come from one number, so they can't drift apart: 4 gives "eu4" and 4.
    /// </summary>
    internal static Resp.ServerInfo World(int number, string name, bool recommended = false) =>
        new() { worldId = $"eu{number}", worldNumericId = number, worldDisplayName = name, isRecommended = recommended };
}

[Preview("Dialog.NewWorldSelection")]
sealed class NewWorldSelectionSample : WindowSample<NewWorldSelectionScene>
{
    protected override void Choose() => Get<WorldSelectionModel>().UpdateAvailableWorlds(new()
    {
        worlds = [WorldSelectionSample.World(2, "Memphis"), WorldSelectionSample.World(15, "Philae", recommended: true),
            WorldSelectionSample.World(9, "Dendera")],
    });
}

/// <summary>When the player is in every world already.</summary>
[SceneBuilder("Dialog.NewWorldSelection.Empty")]
sealed class NoNewWorldSample : WindowSample<NewWorldSelectionScene>;
