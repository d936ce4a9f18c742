using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Guardians;

static class SacrificeRule
{
    /// <summary>Captives can be sacrificed if both palaces are high enough: the player's own and that of the other player.</summary>
    public static bool AllowsSacrifice(this StartupDataModel definitions, UiPlayerInfo other) =>
        other.palaceLevel >= definitions.SacrificeGuardianLevelRequirement
        && UiView.Data.BuildingDataProvider.GetPalaceLevel() >= definitions.SacrificeGuardianLevelRequirement;
}
