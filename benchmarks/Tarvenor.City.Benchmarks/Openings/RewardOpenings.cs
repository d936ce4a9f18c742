/*
 * Lists the mission and reward screens for the benchmarks. The unboxing overlay receives a made-up
 * chest with 12,000 gold, so no real chest has to be opened for it.
 */
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>Missions and rewards.</summary>
sealed class RewardOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Affairs", () => Show(DialogType.Affairs)),
        new("Dialog.DailyLoginRewards", () => Show(DialogType.DailyLoginRewards)),
        new("Dialog.Vip", () => Show(DialogType.Vip)),
        new("Overlay.Unboxing",
            () => Push(OverlayType.Unboxing, new UiUnboxingData("Chest", [new() { category = "RESOURCE", type = "GOLD", amount = 12_000 }]))),
    ];
}
