/*
 * Lists the chat dialog for the benchmarks, which needs no preparation.
 */
using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Benchmarks.Opening;

namespace Tarvenor.Benchmarks.Openings;

sealed class ChatOpenings : IOpenings
{
    public IEnumerable<Opening> All => [new("Dialog.Chat", () => Show(DialogType.Chat))];
}
