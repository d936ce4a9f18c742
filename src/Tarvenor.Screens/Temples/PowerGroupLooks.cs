/*
 * Creates one accent card per power group, once, and puts the matching one on a frame when
 * `ShowPowerGroup` is called.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Gives each research tree a frame in its own colour.</summary>
static class PowerGroupLooks
{
    static readonly Dictionary<UiDivinePowerGroup, Look> s_frames = new()
    {
        [UiDivinePowerGroup.Wealth] = Looks.AccentCard(Theme.Accents["Gold"]),
        [UiDivinePowerGroup.War] = Looks.AccentCard(Theme.Accents["Hostile"]),
        [UiDivinePowerGroup.Protection] = Looks.AccentCard(Theme.Accents["Rare"]),
        [UiDivinePowerGroup.Alliance] = Looks.AccentCard(Theme.Accents["Energy"]),
        [UiDivinePowerGroup.AllianceBuilding] = Looks.AccentCard(Theme.Accents["Ally"]),
    };

    /// <summary>
    /// Throws for a group without an entry, such as the `Invalid` that `GetBuildingPowerGroup`
    /// returns for other buildings.
    /// </summary>
    public static void ShowPowerGroup(this Plate frame, UiDivinePowerGroup group) => frame.Look = s_frames[group];
}
