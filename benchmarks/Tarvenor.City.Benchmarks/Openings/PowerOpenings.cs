/*
 * Lists the temple, sanctuary, obelisk, level-up and menu screens for the benchmarks. Preparations
 * supply what a screen builds on: the open temple for divine power, and an item context in the
 * state model for the item overlay. The forge's overlay gets its rewards as an argument instead,
 * looked up for level 2 when the delegate runs, since startup data exists only in a running game.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.LevelUps;
using Tarvenor.Vocabulary;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>Temples, sanctuary, obelisk, the level-up screens and the menu.</summary>
sealed class PowerOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.BuildingTemple", () => Enter(UiBuildingType.TempleOfWar)),
        new("Dialog.DivinePower", () => Show(DialogType.DivinePower), () => Enter(UiBuildingType.TempleOfWar)),
        new("Building.Sanctuary", () => Enter(UiBuildingType.Sanctuary)),
        new("Building.Obelisk", () => Enter(UiBuildingType.Obelisk)),
        new("Overlay.UseItem", () => Push(OverlayType.UseItem), () => UiView.Data.StateModel.UseItemContext = new()
        {
            itemId = "ITEM_SPECIAL_RESHUFFLECEREMONIES",
            locaKeyHeadline = "base.title.UseItem",
            requiredAmount = 1,
        }),
        new("Overlay.PalaceUpgrade", () => Push(OverlayType.PalaceUpgrade)),
        new("Dialog.ForgeLevelUpgradeOverlay", () =>
            Show(DialogType.ForgeLevelUpgradeOverlay, new ForgeLevelUpgradeOverlayContext(UiView.Data.StartupDataModel.GetForgeRewards(2)!))),
        new("Dialog.MoreOptions", () => Show(DialogType.MoreOptions)),
    ];
}
