using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The list of marches, and the targets that the watchtower proposes.</summary>
sealed class MarchListOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Marches", () => Show(DialogType.Marches)),
        new("Dialog.Watchtower", () => Show(DialogType.Watchtower)),
    ];
}
